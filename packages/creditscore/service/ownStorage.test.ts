/*
 * Checks that `null` fields, nested ones too, are dropped on reading: of two `areaCode`/`areaName`
 * entries, only '武汉' remains.
 */
import { ownStorage } from './ownStorage';
import { initUserInfo } from './useUser';

test('what was kept as null leaves its place to what else is known', () => {
  localStorage.setItem('FILTER_7', '{"organizationCode":null,"project":{"areaCode":null,"areaName":"武汉"}}');
  const kept = ownStorage('FILTER', { ...initUserInfo, sysNo: 7 }).read();
  expect(kept).toStrictEqual({ project: { areaName: '武汉' } });
});
