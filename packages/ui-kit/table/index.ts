export type { BorderStyle } from './borderStyle';
export {
  TabCell,
  type TabCellProps,
  TabCol,
  type TabColProps,
  TabCols,
  type TabColsProps,
  TabRow,
  type TabRowProps,
  TabRows,
  type TabRowsProps,
} from './cells';
export type { TableColumn } from './columns';
export type { Pagination } from './page';
export { Table2Context, type Table2Props, type Table2State, useTable2State } from './state';
export { Table, type TableProps, TableWrapper } from './Table';
export { Table2 } from './Table2';
