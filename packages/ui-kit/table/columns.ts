import { isValidElement, type ReactNode } from 'react';
import { type Size, sum } from './size';

export type TableColumn<Row> = {
  /** Column header. The length of a string affects the column's width. */
  title?: ReactNode;
  /** Key of the row object whose value the column shows. */
  dataIndex?: string;
  /**
   * Width in points, or as a percentage of the screen without its margins. By default the width depends on the length
   * of the texts.
   */
  width?: Size;
  /** Minimum width in characters. Only used if `width` isn't set. */
  minLength?: number;
  /** Maximum width in characters. Only used if `width` isn't set. */
  maxLength?: number;
  /** Renders the content of a cell. `index` is the row's position on the current page. */
  render?: (value: unknown, row: Row, index: number) => ReactNode;
  /** Keeps the column visible on the left while the others scroll. Only supported for the first column. */
  fixed?: boolean | string;
};

export const emptyCellText = '--';

const readValue = (row: object, key = ''): unknown => (row as Record<string, unknown>)[key] ?? emptyCellText;

/** Returns the cell contents of each row. */
export function dataTo2DimValueArr<Row extends object>(rows: readonly Row[], columns: readonly TableColumn<Row>[]) {
  return rows.map((row, index) =>
    columns.map(({ dataIndex, render }) => {
      const value = readValue(row, dataIndex);
      return render ? render(value, row, index) : value;
    }),
  );
}

export type ColumnWidthRules = {
  pointsPerCharacter: number;
  /** Minimum width of a column whose title isn't a string. */
  leastWidth: number;
  windowWidth: number;
};

const screenMargin = 40;

/** Returns the widths of all columns. The last column fills the remaining screen width, minus `reservedWidth`. */
export function parseWidthArr<Row extends object>(
  columns: readonly TableColumn<Row>[],
  rows: readonly Row[],
  measure: ColumnWidthRules,
  reservedWidth = 0,
): number[] {
  const widths = columns.map(column => getTextWidth(column, rows, measure));
  const spareWidth = measure.windowWidth - screenMargin - reservedWidth - sum(widths);
  if (widths.length > 0) widths[widths.length - 1] += Math.max(0, spareWidth);
  return columns.map((column, index) => getFixedWidth(column, measure.windowWidth) ?? widths[index]);
}

/**
 * Returns the cells and the width of a fixed first column, and the widths of the others. The fixed column ignores
 * `render`.
 */
export function getFixedFirstColumnLayout<Row extends object>(
  [first, ...others]: readonly TableColumn<Row>[],
  rows: readonly Row[],
  page: { rows: readonly Row[]; summary?: readonly unknown[] },
  measure: ColumnWidthRules,
) {
  const values = page.rows.map(row => readValue(row, first.dataIndex));
  if (page.summary) values.push(page.summary[0]);
  const cells = values.map(value =>
    typeof value === 'string' || typeof value === 'number' ? String(value) : emptyCellText,
  );

  const longest = [first.title, ...cells].reduce<number>((length, cell) => Math.max(length, getTextLength(cell)), 0);
  const contentWidth = Math.min(longest, first.maxLength || longest) * measure.pointsPerCharacter;
  const width = getFixedWidth(first, measure.windowWidth) || Math.max(contentWidth, measure.leastWidth);
  return { cells, width, otherWidths: parseWidthArr(others, rows, measure, width) };
}

/**
 * Returns the width set for the column, or undefined if there is none. An invalid string returns NaN, and such columns
 * share the remaining width.
 */
function getFixedWidth<Row>({ width }: TableColumn<Row>, windowWidth: number) {
  if (width === undefined || width === null || width === '') return undefined;
  const text = String(width);
  return text.endsWith('%') ? Math.floor(((windowWidth - screenMargin) * Number.parseFloat(text)) / 100) : Number(text);
}

function getTextWidth<Row extends object>(column: TableColumn<Row>, rows: readonly Row[], measure: ColumnWidthRules) {
  const { title, dataIndex, minLength, maxLength } = column;
  const titleLength = getTextLength(title);
  const startWidth = titleLength
    ? Math.max(titleLength, minLength ?? titleLength + 1) * measure.pointsPerCharacter
    : measure.leastWidth;
  if (!title || !dataIndex) return startWidth;

  let longest = 0;
  for (const row of rows) {
    if (dataIndex in row) longest = Math.max(longest, titleLength, getTextLength(readValue(row, dataIndex)));
  }
  if (maxLength && longest > maxLength) return maxLength * measure.pointsPerCharacter;
  return Math.max(startWidth, longest * measure.pointsPerCharacter);
}

const getTextLength = (content: unknown) => (isValidElement(content) ? 0 : String(content ?? '').length);
