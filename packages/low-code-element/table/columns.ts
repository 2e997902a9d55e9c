import { type CodeValue, getObjByPath, type RuntimeUtils, type Values } from '@pelloq/low-code-core';
import { compilePageCode } from '@pelloq/low-code-core/page-code';
import { toDisplayText, toObjectList } from '../element';
import { type CellContent, cellElementFactory } from './cellContent';

type CompiledCode = { compiled?: string };

export type TableColumnConfig = {
  title?: string;
  titleText?: string;
  dataIndex?: string;
  /** Width of the column, such as "30%" or "100px". */
  width?: string | number;
  render?: unknown;
  formatType?: string;
  linkUrl?: string;
  customRender?: CompiledCode;
  isHidden?: string;
  summaryText?: string;
  customSummary?: CompiledCode;
};

export const DEFAULT_WIDTH = '100px';

/** Calls a function from the page's schema, given as source code. May throw. */
const callPageFunction = (
  { compile = compilePageCode }: Partial<RuntimeUtils> = {},
  text: string,
  ...args: unknown[]
) => compile('function', text)(undefined, ...args);

export const isJSExpression = (value: unknown): value is CodeValue =>
  typeof value === 'object' && value !== null && 'type' in value && value.type === 'Expression';

/** Replaces expressions in the column settings with their current values. Skips empty entries of the list. */
export function setColsDataFromState(
  columns: unknown[],
  getValue: (path: string) => unknown,
  path = 'columns',
): TableColumnConfig[] {
  return columns.flatMap((column, index) => {
    if (typeof column !== 'object' || column === null) return [];
    const read = ([field, value]: [string, unknown]) => [
      field,
      isJSExpression(value) ? getValue(`${path}.${index}.${field}`) : value,
    ];
    return [Object.fromEntries(Object.entries(column).map(read))];
  });
}

export function evalIsHidden({ isHidden }: TableColumnConfig, state: Values, util?: RuntimeUtils) {
  if (!isHidden) return false;
  try {
    return callPageFunction(util, isHidden, state) === true;
  } catch {
    return true;
  }
}

export function evalLinkUrl(linkUrl: string | undefined, row: Values, state: Values, util?: RuntimeUtils) {
  if (!linkUrl) return undefined;
  try {
    return callPageFunction(util, linkUrl, row, state);
  } catch {
    return '';
  }
}

/** Returns the result of a column's `render` function, or the value itself if that isn't a function or fails. */
export function evalColumnRender(
  { render }: TableColumnConfig,
  field: unknown,
  value: unknown,
  row: Values,
): CellContent {
  if (typeof render !== 'function') return value as CellContent;
  try {
    return render(field || row.key, row) as CellContent;
  } catch {
    return value as CellContent;
  }
}

export function evalCustomRender(
  { compiled }: CompiledCode,
  text: unknown,
  row: Values,
  index: number,
  state: Values,
  { compile = compilePageCode }: Partial<RuntimeUtils> = {},
): CellContent {
  if (!compiled) return text === '' ? '-' : (text as CellContent);
  try {
    const draw = compile('drawing', compiled)(undefined, cellElementFactory) as (...args: unknown[]) => CellContent;
    return draw(text, row, index, state);
  } catch {
    return text as CellContent;
  }
}

/**
 * Returns the summary cell of each column. A cell is undefined if its column has no summary or if the summary's code
 * fails.
 */
export function evalColumnsSummary(columns: TableColumnConfig[], state: Values, util?: RuntimeUtils) {
  return columns.map(({ customSummary, summaryText }) => {
    try {
      if (customSummary?.compiled) {
        return (util?.compile ?? compilePageCode)('function', customSummary.compiled)(util?.runCode('this'), state);
      }
      return summaryText ? callPageFunction(util, summaryText, state) : undefined;
    } catch {
      return undefined;
    }
  });
}

/** Returns copies of a table's rows: those of its data set if it has one, otherwise those in `data`. */
export function getTableRows(data: unknown, source: unknown, state: Values): Values[] {
  const dataSourceId = typeof source === 'string' && toDisplayText(getObjByPath(state[source], 'dataSourceId'));
  const rows = dataSourceId ? state[dataSourceId] : data;
  return Array.isArray(rows) ? toObjectList(JSON.parse(JSON.stringify(rows))) : [];
}
