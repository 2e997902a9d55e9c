import { StyleSheet } from 'react-native';
import { Palette } from '../theme';

export const minRowHeight = 40;

export const tableStyles = StyleSheet.create({
  head: { minHeight: minRowHeight, backgroundColor: Palette.Ribs.Background },
  row: { minHeight: minRowHeight },
  text: { paddingVertical: 3, paddingLeft: 5, fontSize: 12, color: Palette.Text.Primary },
});

const innerCell = { paddingRight: 5 };
const lastCell = { paddingRight: 15 };

export const fixedColumnTextStyle = innerCell;

/**
 * Returns the text style of each cell in a row. The last cell has more padding, to keep its text off the edge of the
 * screen.
 */
export const genRowStyle = (cellCount: number) => (cell: number) => (cell === cellCount - 1 ? lastCell : innerCell);
