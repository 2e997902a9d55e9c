/*
 * Checks the shortened area text on cards and the mapping of rows to detail parameters.
 */
import { abbreviateAreaNames, getBidDetailParams } from './tenderRow';

// 内蒙古自治区 has six characters, one above the limit for a name, and becomes seven with the dots,
// which just fits. 𬭚 takes two UTF-16 units but must count as one character.
test.each([
  ['北京市 上海市 广州市', '北京市、上海市、...等3个'],
  ['内蒙古自治区', '内蒙...治区'],
  ['𬭚山土家族自治县', '𬭚山...治县'],
  ['武汉市 内蒙古自治区 广州市', '武汉市、...等3个'],
  ['武汉市 长沙市', '武汉市、长沙市等2个'],
  ['', ''],
])('shortens the areas %s to %s', (names, text) => {
  expect(abbreviateAreaNames(names.split(' ').flatMap(name => (name ? { name } : [])))).toBe(text);
});

test("passes the IDs of this app's and of the Tandrel app's services to the detail screen", () => {
  const rows = [
    { bidBasicInfoNo: 'ZB1', oldSysNo: 7, sourceType: 'V2' as const },
    { bizTenderCode: 'T2', oldSysNo: 8, dataSourceType: 1, tenderStatusName: '报名中' },
  ];
  // `toMatchObject` lets `{}` stand for an item whose fields don't matter here.
  expect(getBidDetailParams(rows, 0, false)).toMatchObject({
    items: [{ bizTenderCode: 'ZB1', dataSource: 'V2', tenderId: 'ZB1', oldSysNo: 7 }, {}],
    tenderDetail: { oldSysNo: 7, bidBasicInfoNo: 'ZB1' },
  });
  expect(getBidDetailParams(rows, 1, true)).toMatchObject({
    items: [{}, { bizTenderCode: 'T2', dataSource: 1, tenderId: 8 }],
    index: 1,
    tenderStatusName: '报名中',
  });
});
