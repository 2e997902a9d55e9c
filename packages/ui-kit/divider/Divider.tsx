import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dividerLightTheme, useComponentColors } from '../theme';
import { DashedDivider } from './DashedDivider';

type DividerProps = { backgroundColor?: string; style?: StyleProp<ViewStyle> };

export function Divider({ backgroundColor, style }: DividerProps) {
  return <View style={[styles.horizontal, backgroundColor ? { backgroundColor } : undefined, style]} />;
}

export function VerticalDivider({ style }: { style?: StyleProp<ViewStyle> }) {
  const { backgroundColor } = useComponentColors('Divider');
  return <View style={[styles.vertical, { backgroundColor }, style]} />;
}

type ComplexDividerProps = {
  /** Which end of the rule the children stand at, or between two rules. */
  childrenPosition?: 'left' | 'center' | 'right';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A rule with a caption. */
export function ComplexDivider({ childrenPosition, style, children }: ComplexDividerProps) {
  const { backgroundColor } = useComponentColors('Divider');
  const rule = <View style={[styles.horizontal, styles.grow, { backgroundColor }, style]} />;

  return (
    <View style={styles.row}>
      {childrenPosition === 'center' || childrenPosition === 'right' ? rule : null}
      {childrenPosition ? children : null}
      {childrenPosition === 'center' || childrenPosition === 'left' ? rule : null}
    </View>
  );
}

Divider.ComplexDivider = ComplexDivider;
Divider.VerticalDivider = VerticalDivider;
Divider.DashedDivider = DashedDivider;

// A browser's hairline is a whole point already.
const thickness = Math.min(2 * StyleSheet.hairlineWidth, 1);

const styles = StyleSheet.create({
  horizontal: { height: thickness, backgroundColor: dividerLightTheme.backgroundColor },
  vertical: { width: thickness, backgroundColor: dividerLightTheme.backgroundColor },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  grow: { flex: 1 },
});
