/*
 * Checks the column widths and the choice of page rows as plain functions, without rendering a
 * table.
 */
import { getFixedFirstColumnLayout, parseWidthArr, type TableColumn } from './columns';
import { getPageData, type Pagination } from './page';

const measure = { pointsPerCharacter: 14, leastWidth: 56, windowWidth: 375 };
/**
 * The second name has 10 characters, which makes 140 points at 14 each. That row lacks an amount,
 * to cover the placeholder text.
 */
const rows = [{ name: '螺纹钢', amount: 12345678 }, { name: '一种名称特别长的材料' }];

test.each<[string, TableColumn<object>, number]>([
  ['the title plus one character', { title: '付款条件' }, 70],
  ['the minimum length', { title: '付款', minLength: 6 }, 84],
  ['the longest value', { title: '材料', dataIndex: 'name' }, 140],
  ['the maximum length', { title: '材料', dataIndex: 'name', maxLength: 4 }, 56],
  ['a percentage of the screen without its margins', { title: '材料', width: '25%' }, 83],
  ['a width in points, as a number or string', { title: '材料', dataIndex: 'name', width: '100' }, 100],
  ['the default for a column without title and data', {}, 56],
])('sizes a column by %s', (_, column, expected) => {
  // The empty second column takes the spare width. Without it the tested column would be the last
  // one and fill the screen.
  expect(parseWidthArr([column, {}], rows, measure)[0]).toBe(expected);
});

test('fills the screen with the last column next to a fixed one', () => {
  const columns = [{ title: '金额', dataIndex: 'amount' }, { title: '甲' }, { title: '乙' }];
  // The fixed column needs 8 * 14 = 112 points, and each other title (1 + 1) * 14 = 28. The spare
  // 375 - 40 - 112 - 56 = 167 points go to the last column, which gets 195.
  const fixed = getFixedFirstColumnLayout(columns, rows, { rows, summary: ['总计'] }, measure);
  expect(fixed).toEqual({ cells: ['12345678', '--', '总计'], width: 112, otherWidths: [28, 195] });
});

/**
 * Each value is its position counted from 1, so the first row of a page shows where the slice
 * starts: page 3 with 10 rows per page starts at 21.
 */
const numbers = Array.from({ length: 25 }, (_, index) => index + 1);

test.each<
  [string, number, Pagination | undefined, number, [first: number | undefined, current: number, pages: number]]
>([
  ['without pagination', 25, undefined, 1, [1, 1, 1]],
  ['with a page number stored by the table', 25, {}, 3, [21, 3, 3]],
  ['when the current page no longer exists', 5, {}, 3, [1, 1, 1]],
  ['with a page number set by the caller', 25, { current: 2, pageSize: 5 }, 1, [6, 2, 5]],
  ['with pages loaded from a server', 10, { current: 3, total: 100 }, 1, [1, 3, 10]],
  ['without rows', 0, {}, 1, [undefined, 1, 1]],
])('returns the current page %s', (_, rowCount, pagination, ownPage, expected) => {
  // In the server case only 10 rows are loaded, so the slice starts at the first of them, although
  // page 3 of 10 is reported.
  const page = getPageData(numbers.slice(0, rowCount), pagination, ownPage);
  expect([page.rows[0], page.current, page.pageCount]).toEqual(expected);
});
