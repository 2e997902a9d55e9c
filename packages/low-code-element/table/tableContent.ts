import { getOwnProperty, type RuntimeUtils, type Values } from '@pelloq/low-code-core';
import { type ElementProps, toDisplayText } from '../element';
import type { TitleStyles } from '../form/FormItem';
import type { CellContent } from './cellContent';
import {
  DEFAULT_WIDTH,
  evalColumnRender,
  evalColumnsSummary,
  evalCustomRender,
  evalIsHidden,
  evalLinkUrl,
  getTableRows,
  setColsDataFromState,
  type TableColumnConfig,
} from './columns';

export type TablePaginationConfig = { show?: boolean; current?: unknown; pageSize?: unknown; total?: unknown };

export type TableProps = ElementProps &
  TitleStyles & {
    columns?: TableColumnConfig[];
    /** Column settings of older pages. Newer pages store them in `columns`. */
    props?: { columns?: TableColumnConfig[] };
    data?: Values[];
    pagination?: TablePaginationConfig;
    showBorder?: boolean;
    showSerial?: boolean;
    showSummary?: boolean;
    showTitle?: boolean;
    titleText?: unknown;
    showSubtitle?: boolean;
    subtitleText?: unknown;
    subtitleFontSize?: number;
    subtitleColor?: string;
    subtitleFontWeight?: TitleStyles['titleFontWeight'];
    /** Name of the page's data set that the table shows. */
    _ds?: string;
  };

export type Cell = { content: CellContent; link?: string };

/** Content of a table after its expressions have been evaluated. Can be serialized to JSON. */
export type TableContent = {
  columns: { title: string; width: string | number }[];
  rows: Cell[][];
  summary?: CellContent[];
};

export const emptyCellText = '--';

export function getTableContent({ util, nodeData, state = {}, ...table }: TableProps): TableContent {
  const rows = getTableRows(table.data, table._ds, state);
  const isOlder = Boolean(table.props?.columns);
  const written: unknown = isOlder ? table.props?.columns : table.columns;
  const getValue = (path: string) => util?.getValue(nodeData, path);
  const columns = setColsDataFromState(
    Array.isArray(written) ? [...written] : [],
    getValue,
    isOlder ? 'props.columns' : 'columns',
  ).filter(column => !evalIsHidden(column, state, util));

  const described = columns.map(({ titleText, title, width }) => ({
    title: toDisplayText(titleText || title),
    width: toSize(width || DEFAULT_WIDTH),
  }));
  const cells = rows.map((row, index) => columns.map(column => describeCell(column, row, index, state, util)));
  const summary = table.showSummary ? (evalColumnsSummary(columns, state, util) as CellContent[]) : undefined;
  if (!table.showSerial) return { columns: described, rows: cells, summary };

  return {
    // Uses a space as the title, since an empty title would be shown as "--".
    columns: [{ title: ' ', width: getSerialColumnWidth(columns, rows.length) }, ...described],
    rows: cells.map((row, index) => [{ content: index + 1 }, ...row]),
    summary: summary && ['总计', ...summary],
  };
}

function describeCell(column: TableColumnConfig, row: Values, index: number, state: Values, util?: RuntimeUtils): Cell {
  const field = getOwnProperty(row, column.dataIndex ?? '');
  const value = field ?? emptyCellText;
  const content = evalColumnRender(column, field, value, row);
  if (column.formatType === 'link') {
    const isEmpty = content === emptyCellText || toDisplayText(content) === '';
    return isEmpty ? { content } : { content, link: toDisplayText(evalLinkUrl(column.linkUrl, row, state, util)) };
  }
  return {
    content: column.customRender ? evalCustomRender(column.customRender, value, row, index, state, util) : content,
  };
}

/** Converts a width to the format of `Table2`: a percentage or a number. */
const toSize = (width: string | number) => (String(width).includes('%') ? width : Number.parseFloat(String(width)));

/**
 * Returns the width of the column with row numbers: the space that the other columns leave, but at least enough for the
 * highest number.
 */
function getSerialColumnWidth(columns: TableColumnConfig[], rowCount: number) {
  const needed = Math.max(48, String(rowCount).length * 9 + 24);
  if (!columns.length || !columns.every(({ width }) => String(width).includes('%'))) return needed;
  const rest = 100 - columns.reduce((sum, { width }) => sum + Number.parseFloat(String(width)), 0);
  // Estimates the column's share of the row in percent: on a phone, 48 pixels are about 14 % of the row.
  return rest >= (needed / 48) * 14 ? `${rest}%` : needed;
}
