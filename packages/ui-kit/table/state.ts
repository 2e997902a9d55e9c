import { createContext, type ReactNode, useContext } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { BorderStyle } from './borderStyle';
import type { TableColumn } from './columns';
import type { Pagination } from './page';
import type { tableStyles } from './tableStyles';

/** What a table derives from its properties; a property of the same name replaces the derived value. */
export type DerivedTableState = {
  /** Points for each character of a text. */
  defaultPx: number;
  /** Width of a column whose title is no text. */
  minWidPx: number;
  /** Whether the first column stays while the others scroll. */
  stickyLeft: boolean;
  tableHead: readonly ReactNode[];
  /** The cells of the page, row by row, and of the summary. */
  tableData: readonly (readonly unknown[])[];
  widthArr: readonly number[];
  renderPageSwitcher: () => ReactNode;
  styles: typeof tableStyles;
  borderStyle: BorderStyle;
};

export type Table2Props<Row extends object> = Partial<DerivedTableState> & {
  columns: readonly TableColumn<Row>[];
  dataSource: readonly Row[];
  /** Without it all rows show. */
  pagination?: Pagination;
  renderPagination?: (current: number, pageCount: number, goTo: (page: number) => void) => ReactNode;
  /** The cells of one more row below the others. */
  summary?: readonly unknown[];
  /** Keeps the head in place while the rows scroll under it. */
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

/** The state of the table around; an empty record outside of one. */
export const useTable2State = () => useContext(Table2Context);
