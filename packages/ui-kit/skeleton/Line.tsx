import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette } from '../theme/palette';
import { Sheen } from './Sheen';
import type { SheenGradient } from './sheenProps';

/** Width in points, or as a percentage of the container such as "50%". */
export type RowWidth = number | `${number}%`;

export type LineProps = {
  /** The first line represents a heading. It is shorter unless `rowWidth` is set. */
  firstLine?: boolean;
  rowWidth?: RowWidth;
  /** Width of the parent view, needed if `width` is a percentage. 0 until the parent has measured itself. */
  containerWidth?: number;
  animationEnable?: boolean;
  /** Width of the shimmer highlight, as a fraction of the line. */
  blockWidthPercent?: number;
  gradientParams?: SheenGradient;
  style?: StyleProp<ViewStyle>;
};

/** Single line of a skeleton placeholder. */
export function Line({
  firstLine = false,
  rowWidth,
  containerWidth = 0,
  animationEnable = true,
  blockWidthPercent = 0.3,
  gradientParams,
  style,
}: LineProps) {
  const isHeading = firstLine && rowWidth === undefined;
  const width = isHeading ? 0.63 * containerWidth : getLineWidth(rowWidth, containerWidth);

  return (
    <View style={[styles.bar, { width }, !firstLine && styles.further, style]}>
      {animationEnable && containerWidth > 0 && (
        <Sheen
          range={isHeading ? 0.65 * containerWidth : width}
          share={blockWidthPercent}
          gradient={{ colors: ['#F2F8FC', '#E1E9EE'], locations: [0, 1], ...gradientParams }}
        />
      )}
    </View>
  );
}

function getLineWidth(rowWidth: RowWidth | undefined, containerWidth: number) {
  if (typeof rowWidth === 'string') return (containerWidth * Number.parseFloat(rowWidth)) / 100;
  return rowWidth ?? containerWidth;
}

const styles = StyleSheet.create({
  bar: { height: 16, overflow: 'hidden', backgroundColor: Palette.Ribs.Background },
  further: { marginTop: 15 },
});
