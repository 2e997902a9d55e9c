/*
 * Runs one flat list through both category builders to show where their results differ, and checks
 * the area tree in the same compact notation.
 */
import { createAreaTreeNodes } from '@pelloq/choosers/select-tree';
import { replaceNullsWithUndefined } from '@pelloq/http/core';
import type { Group } from '@pelloq/ui-kit/multi-select-tree';
import { buildProductCategoryTree, buildTwoLevelCategoryTree, type CategoryRecord } from './categoryTrees';

/**
 * Record 5 is on a third level, and record 6 has no parentId field at all; these two tell the
 * builders apart.
 */
const records: CategoryRecord[] = [
  { id: 1, parentId: null, code: 'a', name: '钢材' },
  { id: 2, parentId: null, code: 'b', name: '水泥' },
  { id: 3, parentId: 1, code: 'c', name: '螺纹钢' },
  { id: 4, parentId: 1, code: 'd', name: '线材' },
  { id: 5, parentId: 3, code: 'e', name: '三级螺纹' },
  { id: 6, code: 'f', name: '散落' },
];
test('builds trees of categories and areas from flat lists', () => {
  // Writes a leaf as its name and a branch as an array that starts with its name. An empty child
  // list counts as a leaf.
  const shape = (nodes: Group<{ name: string }>[]): unknown[] =>
    nodes.map(({ value, children }) => (children?.length ? [value.name, ...shape(children)] : value.name));
  // Null and undefined parents must give the same tree, as long as the field itself is present.
  for (const list of [records, replaceNullsWithUndefined(records)]) {
    expect(shape(buildProductCategoryTree(list))).toEqual([['钢材', ['螺纹钢', '三级螺纹'], '线材'], '水泥']);
  }
  // The third level is cut off here, while the record without a parentId appears at the top.
  expect(shape(buildTwoLevelCategoryTree(records))).toEqual([['钢材', '螺纹钢', '线材'], '水泥', '散落']);
  const areas = [
    { areaCode: '42', parentAreaCode: '0', name: '湖北省', level: 1 },
    { areaCode: '4201', parentAreaCode: '42', name: '武汉市', level: 2 },
  ];
  // The city is expected twice: below its province and again at the top level.
  expect(shape(createAreaTreeNodes(areas))).toEqual([['湖北省', '武汉市'], '武汉市']);
});
