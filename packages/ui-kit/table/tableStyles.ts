import { StyleSheet } from 'react-native';
import { Palette } from '../theme';

export const leastRowHeight = 40;

export const tableStyles = StyleSheet.create({
  head: { minHeight: leastRowHeight, backgroundColor: Palette.Ribs.Background },
  row: { minHeight: leastRowHeight },
  text: { paddingVertical: 3, paddingLeft: 5, fontSize: 12, color: Palette.Text.Primary },
});

const inner = { paddingRight: 5 };
const last = { paddingRight: 15 };

export const fixedTextStyle = inner;

/** Keeps the text of the last cell off the edge of the screen. */
export const genRowStyle = (cellCount: number) => (cell: number) => (cell === cellCount - 1 ? last : inner);
