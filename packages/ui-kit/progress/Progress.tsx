/*
 * Draws a progress bar as a row of flex items that share its width by percentage, with a label
 * after the bar or in a pill at the end of the filled part. The percentage is clamped once, and
 * the bar, the label and the values for screen readers all use the result.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../text';
import { useComponentColors } from '../theme';

export type ProgressProps = {
  percent?: number;
  /**
   * Gets the clamped percentage, unrounded: by default 33.5 gives "33.5%".
   */
  format?: (percent: number) => string;
  /** Position of the label: after the bar, or inside it at the end of the filled part. */
  infoType?: 'outer' | 'inner';
  strokeColor?: string;
  trailColor?: string;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
};

export function Progress({
  percent = 0,
  format = value => `${value}%`,
  infoType = 'outer',
  strokeColor,
  trailColor,
  strokeWidth = 10,
  style,
}: ProgressProps) {
  const colors = useComponentColors('Progress', { strokeColor, trailColor });
  const labelColor = { color: colors[`${infoType}Text`] };
  // `|| 0` also catches NaN, which would pass through `Math.min` and `Math.max`. 140 becomes 100,
  // so the flex of the unfilled part, 100 minus this, can't get negative.
  const clampedPercent = Math.min(Math.max(percent || 0, 0), 100);
  const line = { height: strokeWidth, borderRadius: strokeWidth / 2 };
  // With the default width of 10 the pill is at least 16 high, and its side margins of -5 let it
  // overlap both parts of the bar.
  const pillSize = strokeWidth + 6;

  return (
    <View
      role="progressbar"
      aria-label="进度"
      aria-valuenow={clampedPercent}
      aria-valuemin={0}
      aria-valuemax={100}
      style={[styles.row, style]}
    >
      <View style={styles.bar}>
        <View style={[styles.trail, line, { backgroundColor: colors.trailColor }]} />
        <View style={[line, { flex: clampedPercent, backgroundColor: colors.strokeColor }]} />
        {infoType === 'inner' && (
          <View
            style={[
              styles.pill,
              {
                minHeight: pillSize,
                minWidth: pillSize,
                marginHorizontal: -strokeWidth / 2,
                backgroundColor: colors.strokeColor,
              },
            ]}
          >
            <Text style={[styles.innerLabel, labelColor]}>{format(clampedPercent)}</Text>
          </View>
        )}
        <View style={{ flex: 100 - clampedPercent }} />
      </View>
      {infoType === 'outer' && <Text style={[styles.outerLabel, labelColor]}>{format(clampedPercent)}</Text>}
    </View>
  );
}

/**
 * `trail` is positioned absolutely, to span the whole bar without taking a share of its width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bar: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  trail: { position: 'absolute', left: 0, right: 0 },
  pill: {
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 3,
    paddingHorizontal: 6,
    borderRadius: 100,
    boxShadow: '0 2px 3.84px rgba(0,0,0,0.25)',
  },
  innerLabel: { fontSize: 11 },
  outerLabel: { marginLeft: 12, fontSize: 14 },
});
