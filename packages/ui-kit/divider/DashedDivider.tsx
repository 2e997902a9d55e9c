/*
 * Draws a dashed line out of small views, one per dash. The first render has no dashes, because
 * the length is unknown; `onLayout` then stores the measured width or height, and the next render
 * fills it. The container therefore needs its size from its parent or `style`, not from the
 * dashes.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { dashedDividerLightTheme } from '../theme';

export type DashedDividerProps = {
  direction?: 'horizontal' | 'vertical';
  dashGap?: number;
  dashLength?: number;
  dashThickness?: number;
  dashColor?: string;
  /**
   * Applied after the computed dash style, so it can override it. The number of dashes still
   * follows from `dashLength` and `dashGap`.
   */
  dashStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

export function DashedDivider({
  direction = 'horizontal',
  dashGap = 2,
  dashLength = 4,
  dashThickness = 2,
  dashColor = dashedDividerLightTheme.dashColor,
  dashStyle,
  style,
}: DashedDividerProps) {
  const [length, setLength] = useState(0);
  const isRow = direction === 'horizontal';
  const dash: ViewStyle = {
    ...(isRow
      ? { width: dashLength, height: dashThickness, marginRight: dashGap }
      : { width: dashThickness, height: dashLength, marginBottom: dashGap }),
    backgroundColor: dashColor,
  };
  // Rounds up so that the line reaches the end: a length of 100 with the default 4 + 2 gives 16.7,
  // so 17 dashes. A division of 0 by 0 gives NaN, which `|| 0` turns into no dashes.
  const count = Math.ceil(length / (dashGap + dashLength)) || 0;

  return (
    <View
      style={[style, { flexDirection: isRow ? 'row' : 'column' }]}
      onLayout={({ nativeEvent: { layout } }) => setLength(isRow ? layout.width : layout.height)}
    >
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[dash, dashStyle]} />
      ))}
    </View>
  );
}
