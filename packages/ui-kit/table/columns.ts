import { isValidElement, type ReactNode } from 'react';
import { type Size, sum } from './size';

export type TableColumn<Row> = {
  /** A text, whose length bears on the column's width, or an element. */
  title?: ReactNode;
  /** The key of the row's record that the column shows. */
  dataIndex?: string;
  /** Points or a percentage of the screen without its margins; without it the texts decide. */
  width?: Size;
  /** Bounds of the width that the texts decide, in characters. */
  minLength?: number;
  maxLength?: number;
  /** Draws a cell; `index` is the row's place on the page. */
  render?: (value: unknown, row: Row, index: number) => ReactNode;
  /** Keeps the first column at the left while the others scroll. */
  fixed?: boolean | string;
};

export const emptyCell = '--';

const readValue = (row: object, key = ''): unknown => (row as Record<string, unknown>)[key] ?? emptyCell;

/** What the cells of each row show. */
export function dataTo2DimValueArr<Row extends object>(rows: readonly Row[], columns: readonly TableColumn<Row>[]) {
  return rows.map((row, index) =>
    columns.map(({ dataIndex, render }) => {
      const value = readValue(row, dataIndex);
      return render ? render(value, row, index) : value;
    }),
  );
}

export type Measure = {
  pointsPerCharacter: number;
  /** Of a column without a text for a title. */
  leastWidth: number;
  windowWidth: number;
};

const screenMargin = 40;

/** The widths of the columns; the last one takes up what `reservedWidth` and the others leave of the screen. */
export function parseWidthArr<Row extends object>(
  columns: readonly TableColumn<Row>[],
  rows: readonly Row[],
  measure: Measure,
  reservedWidth = 0,
): number[] {
  const widths = columns.map(column => textWidth(column, rows, measure));
  const spareWidth = measure.windowWidth - screenMargin - reservedWidth - sum(widths);
  if (widths.length > 0) widths[widths.length - 1] += Math.max(0, spareWidth);
  return columns.map((column, index) => ownWidth(column, measure.windowWidth) ?? widths[index]);
}

/** The first column by itself, which shows plain values only, and the widths of the others. */
export function fixFirstColumn<Row extends object>(
  [first, ...others]: readonly TableColumn<Row>[],
  rows: readonly Row[],
  page: { rows: readonly Row[]; summary?: readonly unknown[] },
  measure: Measure,
) {
  const values = page.rows.map(row => readValue(row, first.dataIndex));
  if (page.summary) values.push(page.summary[0]);
  const cells = values.map(value =>
    typeof value === 'string' || typeof value === 'number' ? String(value) : emptyCell,
  );

  const longest = [first.title, ...cells].reduce<number>((length, cell) => Math.max(length, textLength(cell)), 0);
  const contentWidth = Math.min(longest, first.maxLength || longest) * measure.pointsPerCharacter;
  const width = ownWidth(first, measure.windowWidth) || Math.max(contentWidth, measure.leastWidth);
  return { cells, width, otherWidths: parseWidthArr(others, rows, measure, width) };
}

/** Not a number for a text that is none: such a column shares the row with its like. */
function ownWidth<Row>({ width }: TableColumn<Row>, windowWidth: number) {
  if (width === undefined || width === null || width === '') return undefined;
  const text = String(width);
  return text.endsWith('%') ? Math.floor(((windowWidth - screenMargin) * Number.parseFloat(text)) / 100) : Number(text);
}

function textWidth<Row extends object>(column: TableColumn<Row>, rows: readonly Row[], measure: Measure) {
  const { title, dataIndex, minLength, maxLength } = column;
  const titleLength = textLength(title);
  const startWidth = titleLength
    ? Math.max(titleLength, minLength ?? titleLength + 1) * measure.pointsPerCharacter
    : measure.leastWidth;
  if (!title || !dataIndex) return startWidth;

  let longest = 0;
  for (const row of rows) {
    if (dataIndex in row) longest = Math.max(longest, titleLength, textLength(readValue(row, dataIndex)));
  }
  if (maxLength && longest > maxLength) return maxLength * measure.pointsPerCharacter;
  return Math.max(startWidth, longest * measure.pointsPerCharacter);
}

const textLength = (content: unknown) => (isValidElement(content) ? 0 : String(content ?? '').length);
