import { fixFirstColumn, parseWidthArr, type TableColumn } from './columns';
import { getPageData, type Pagination } from './page';

const measure = { pointsPerCharacter: 14, leastWidth: 56, windowWidth: 375 };
const rows = [{ name: '螺纹钢', amount: 12345678 }, { name: '一种名称特别长的材料' }];

test.each<[string, TableColumn<object>, number]>([
  ['a character more than the title', { title: '付款条件' }, 70],
  ['at least so many characters', { title: '付款', minLength: 6 }, 84],
  ['the longest value', { title: '材料', dataIndex: 'name' }, 140],
  ['at most so many characters', { title: '材料', dataIndex: 'name', maxLength: 4 }, 56],
  ['a share of the screen without its margins', { title: '材料', width: '25%' }, 83],
  ['points, as text or number', { title: '材料', dataIndex: 'name', width: '100' }, 100],
  ['nothing to go by', {}, 56],
])('a column takes the width of %s', (_, column, expected) => {
  expect(parseWidthArr([column, {}], rows, measure)[0]).toBe(expected);
});

test('the last column fills the screen beside a fixed one', () => {
  const columns = [{ title: '金额', dataIndex: 'amount' }, { title: '甲' }, { title: '乙' }];
  const fixed = fixFirstColumn(columns, rows, { rows, summary: ['总计'] }, measure);
  expect(fixed).toEqual({ cells: ['12345678', '--', '总计'], width: 112, otherWidths: [28, 195] });
});

const numbers = Array.from({ length: 25 }, (_, index) => index + 1);

test.each<
  [string, number, Pagination | undefined, number, [first: number | undefined, current: number, pages: number]]
>([
  ['no paging', 25, undefined, 1, [1, 1, 1]],
  ['own pages', 25, {}, 3, [21, 3, 3]],
  ['a page that is gone', 5, {}, 3, [1, 1, 1]],
  ['pages led by the owner', 25, { current: 2, pageSize: 5 }, 1, [6, 2, 5]],
  ['one page of a server', 10, { current: 3, total: 100 }, 1, [1, 3, 10]],
  ['no rows', 0, {}, 1, [undefined, 1, 1]],
])('pages: %s', (_, rowCount, pagination, ownPage, expected) => {
  const page = getPageData(numbers.slice(0, rowCount), pagination, ownPage);
  expect([page.rows[0], page.current, page.pageCount]).toEqual(expected);
});
