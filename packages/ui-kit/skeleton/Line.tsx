import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette } from '../theme/palette';
import { Sheen } from './Sheen';
import type { SheenGradient } from './sheenProps';

/** Points, or a share of the container such as "50%". */
export type RowWidth = number | `${number}%`;

export type LineProps = {
  /** The first bar stands for a heading: it is shorter unless `rowWidth` says otherwise. */
  firstLine?: boolean;
  rowWidth?: RowWidth;
  /** What the shares are taken of; 0 while it isn't measured. */
  containerWidth?: number;
  animationEnable?: boolean;
  /** Width of the sheen as a share of the way that it runs. */
  blockWidthPercent?: number;
  gradientParams?: SheenGradient;
  style?: StyleProp<ViewStyle>;
};

/** One bar of a skeleton. */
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
  const width = isHeading ? 0.63 * containerWidth : barWidth(rowWidth, containerWidth);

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

function barWidth(rowWidth: RowWidth | undefined, containerWidth: number) {
  if (typeof rowWidth === 'string') return (containerWidth * Number.parseFloat(rowWidth)) / 100;
  return rowWidth ?? containerWidth;
}

const styles = StyleSheet.create({
  bar: { height: 16, overflow: 'hidden', backgroundColor: Palette.Ribs.Background },
  further: { marginTop: 15 },
});
