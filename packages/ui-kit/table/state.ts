import { createContext, type ReactNode, useContext } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { BorderStyle } from './borderStyle';
import type { TableColumn } from './columns';
import type { Pagination } from './page';
import type { tableStyles } from './tableStyles';

/** Values that a table derives from its props. A prop of the same name overrides the derived value. */
export type DerivedTableState = {
  /** Column width in points per character of text. */
  defaultPx: number;
  /** Minimum width of a column whose title isn't a string. */
  minWidPx: number;
  /** Whether the first column stays visible while the others scroll. */
  stickyLeft: boolean;
  tableHead: readonly ReactNode[];
  /** Cells of each row on the current page, followed by the summary row. */
  tableData: readonly (readonly unknown[])[];
  widthArr: readonly number[];
  renderPageSwitcher: () => ReactNode;
  styles: typeof tableStyles;
  borderStyle: BorderStyle;
};

export type Table2Props<Row extends object> = Partial<DerivedTableState> & {
  columns: readonly TableColumn<Row>[];
  dataSource: readonly Row[];
  /** Pagination settings. If omitted, all rows are shown. */
  pagination?: Pagination;
  renderPagination?: (current: number, pageCount: number, goTo: (page: number) => void) => ReactNode;
  /** Cells of an additional row at the bottom. */
  summary?: readonly unknown[];
  /** Keeps the header row visible while the other rows scroll. */
  sticky?: boolean;
  bordered?: boolean;
  rowStyle?: (row: number) => StyleProp<ViewStyle>;
  tableHeadStyle?: StyleProp<ViewStyle>;
  tableHeadTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

export type Table2State = Omit<Table2Props<object>, keyof DerivedTableState | 'columns'> &
  DerivedTableState & { columns: readonly TableColumn<never>[] };

export const Table2Context = createContext({} as Table2State);

/** Returns the state of the surrounding table, or an empty object outside of a table. */
export const useTable2State = () => useContext(Table2Context);
