/*
 * Checks how a stored value is cleaned up when it is read.
 */
import { createUserStorage } from './createUserStorage';
import { initUserInfo } from './useUser';

test('drops null fields when it reads a stored value', () => {
  localStorage.setItem('FILTER_7', '{"organizationCode":null,"project":{"areaCode":null,"areaName":"武汉"}}');
  const stored = createUserStorage('FILTER', { ...initUserInfo, sysNo: 7 }).read();
  // Strict equality also fails for keys left as undefined.
  expect(stored).toStrictEqual({ project: { areaName: '武汉' } });
});
