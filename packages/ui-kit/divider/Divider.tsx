/*
 * Draws thin solid lines, horizontal or vertical, and a horizontal line with a caption. The
 * variants share one thickness and a static light color, which the vertical and the captioned one
 * override with the color from `useComponentColors`. A caller's `style` comes last in each line
 * and wins over both.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dividerLightTheme, useComponentColors } from '../theme';
import { DashedDivider } from './DashedDivider';

type DividerProps = { backgroundColor?: string; style?: StyleProp<ViewStyle> };

/**
 * Calls no theme hook: without `backgroundColor`, or with an empty string, the light color of the
 * style sheet stays in effect.
 */
export function Divider({ backgroundColor, style }: DividerProps) {
  return <View style={[styles.horizontal, backgroundColor ? { backgroundColor } : undefined, style]} />;
}

export function VerticalDivider({ style }: { style?: StyleProp<ViewStyle> }) {
  const { backgroundColor } = useComponentColors('Divider');
  return <View style={[styles.vertical, { backgroundColor }, style]} />;
}

type ComplexDividerProps = {
  /** Position of the children next to the line: before it, between two lines, or after it. */
  childrenPosition?: 'left' | 'center' | 'right';
  /**
   * Styles the line, not the row around it. With "center" it applies to both lines.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Horizontal line with a caption. */
export function ComplexDivider({ childrenPosition, style, children }: ComplexDividerProps) {
  // Without `childrenPosition`, the row stays empty: neither the line nor the children are
  // rendered.
  const { backgroundColor } = useComponentColors('Divider');
  // The line grows into the width that the caption leaves free. With "center", the same element is
  // placed twice, and both halves grow equally, which centers the caption.
  const line = <View style={[styles.horizontal, styles.grow, { backgroundColor }, style]} />;

  return (
    <View style={styles.row}>
      {childrenPosition === 'center' || childrenPosition === 'right' ? line : null}
      {childrenPosition ? children : null}
      {childrenPosition === 'center' || childrenPosition === 'left' ? line : null}
    </View>
  );
}

// Makes the variants available through `Divider` itself. The index doesn't export `DashedDivider`
// by name, so through the index it is reached as `Divider.DashedDivider`.
Divider.ComplexDivider = ComplexDivider;
Divider.VerticalDivider = VerticalDivider;
Divider.DashedDivider = DashedDivider;

// `hairlineWidth` is already a full pixel in a browser, so it isn't doubled there.
const thickness = Math.min(2 * StyleSheet.hairlineWidth, 1);

/**
 * With a hairline of 1/3, the lines are 2/3 thick; with a hairline of 1, they stay at 1.
 */
const styles = StyleSheet.create({
  horizontal: { height: thickness, backgroundColor: dividerLightTheme.backgroundColor },
  vertical: { width: thickness, backgroundColor: dividerLightTheme.backgroundColor },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  grow: { flex: 1 },
});
