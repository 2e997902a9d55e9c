import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type BorderStyle, parseBorderStyle } from './borderStyle';

export type TableProps = { borderStyle?: BorderStyle; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Container for rows or columns of cells with a common border style. */
export function Table({ borderStyle, style, children }: TableProps) {
  const { left, bottom } = parseBorderStyle(borderStyle);
  const lines = { borderLeftWidth: left, borderBottomWidth: bottom, borderColor: borderStyle?.borderColor };
  return <View style={[lines, style]}>{withBorder(children, borderStyle)}</View>;
}

/** Part of a table that is wrapped in a view of its own. */
export function TableWrapper({ borderStyle, style, children }: TableProps) {
  return <View style={style}>{withBorder(children, borderStyle)}</View>;
}

function withBorder(children: ReactNode, borderStyle?: BorderStyle) {
  return Children.toArray(children)
    .filter(child => isValidElement<{ borderStyle?: BorderStyle }>(child))
    .map(child => (borderStyle ? cloneElement(child, { borderStyle }) : child));
}
