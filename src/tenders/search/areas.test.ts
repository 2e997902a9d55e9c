/*
 * Checks how a selected tree entry becomes the area to search in.
 */
import { getSearchArea } from './areas';

const tree = [
  { code: '11', name: '北京市', children: [{ code: '1101', name: '市辖区' }] },
  { code: '42', name: '湖北省', children: [{ code: '4201', name: '武汉市' }] },
];

// The cases are a whole province, an ordinary city, and a district whose name needs its province
// while its code stays the same.
test.each([
  [
    { code: 'all', name: '全部', parentCode: '42' },
    { code: '42', name: '湖北省' },
  ],
  [
    { code: '4201', name: '武汉市' },
    { code: '4201', name: '武汉市' },
  ],
  [
    { code: '1101', name: '市辖区' },
    { code: '1101', name: '北京市-市辖区' },
  ],
])('converts the selected entry %j to the area %j', (entry, area) => {
  expect(getSearchArea(tree, entry)).toEqual(area);
});
