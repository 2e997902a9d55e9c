/*
 * Renders a row with an optional avatar block and a column of placeholder lines until loading
 * ends, then the children in its place. The column measures its own width on layout and hands it
 * to each line, which needs it to resolve percentages and to start its shimmer. The animation
 * settings pass through to the lines unchanged.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette } from '../theme';
import { Line, type LineProps, type RowWidth } from './Line';

export type SkeletonProps = Pick<LineProps, 'animationEnable' | 'blockWidthPercent' | 'gradientParams'> & {
  /** Shows the placeholder while true, and the children otherwise. */
  loading?: boolean;
  avatar?: boolean;
  avatarShape?: 'round' | 'square';
  /**
   * Side length of the avatar, 60 if omitted.
   */
  avatarSize?: number;
  /**
   * Number of lines, including the heading. If a `rowWidth` array has fewer entries, the later
   * lines without one fill the container.
   */
  paragraphRows?: number;
  /** Width of all lines, or an array with the width of each line. */
  rowWidth?: RowWidth | readonly RowWidth[];
  lineStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Placeholder shown while content is loading. */
export function Skeleton({
  loading = true,
  avatar = false,
  avatarShape = 'round',
  avatarSize,
  paragraphRows = 4,
  rowWidth,
  lineStyle,
  style,
  children,
  ...sheen
}: SkeletonProps) {
  const [paragraphWidth, setParagraphWidth] = useState(0);
  // Must stay below `useState`, because hooks have to run in every render, whatever `loading` is.
  if (!loading) return children;

  const side = avatarSize ?? 60;
  // Half the side makes a circle, so 60 gives a radius of 30.
  const avatarStyle = { width: side, height: side, borderRadius: avatarShape === 'round' ? side / 2 : 0 };

  return (
    <View style={[styles.row, style]}>
      {avatar && <View style={[styles.avatar, avatarStyle]} />}
      <View style={styles.paragraph} onLayout={event => setParagraphWidth(event.nativeEvent.layout.width)}>
        {Array.from({ length: paragraphRows }, (_, index) => (
          <Line
            key={index}
            {...sheen}
            firstLine={index === 0}
            rowWidth={Array.isArray(rowWidth) ? rowWidth[index] : rowWidth}
            containerWidth={paragraphWidth}
            style={lineStyle}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%', paddingHorizontal: 15, paddingVertical: 24 },
  avatar: { marginTop: -7, marginRight: 12, backgroundColor: Palette.Ribs.Background },
  paragraph: { flex: 1 },
});
