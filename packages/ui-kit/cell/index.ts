export { CellDarkTheme, CellLightTheme } from '../theme';
export { Cell, type CellProps } from './Cell';
export { ListCell, ListCellGroup, type ListCellGroupProps, type ListCellProps } from './ListCell';
