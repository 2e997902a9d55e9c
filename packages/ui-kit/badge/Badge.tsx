/*
 * Renders a small colored badge around a count, a text or its children, or as an empty dot. The
 * props are first reduced to a dot flag and a display string, which together decide the shape and
 * the content. Children appear only if there is no string to show and the badge is not a dot. The
 * caller's `style` comes last, so it can override shape, colors and placement.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { Text } from '../text';
import { useComponentColors } from '../theme';

export type BadgePosition = 'top-left' | 'top-right' | 'bottom-left' | 'bottom-right';

export type BadgeProps = ViewProps & {
  type?: 'capsule' | 'square' | 'dot';
  content?: string | number;
  /** Larger numbers are shown as this number followed by "+". */
  maxCount?: number;
  /** If false, the number 0 is shown as a dot. */
  showZero?: boolean;
  /**
   * Parent's corner at which the badge is absolutely positioned. If omitted, the badge is laid out like any other view.
   */
  position?: BadgePosition;
  color?: string;
  textColor?: string;
  countStyle?: StyleProp<TextStyle>;
};

export function Badge({
  type = 'capsule',
  content,
  maxCount = 99,
  showZero = true,
  position,
  color,
  textColor,
  countStyle,
  style,
  children,
  ...viewProps
}: BadgeProps) {
  const { badgeColor, badgeTextColor } = useComponentColors('Badge', { badgeColor: color, badgeTextColor: textColor });
  // Only the number 0 matches, so the string "0" keeps its label even if `showZero` is false.
  const isDot = type === 'dot' || (content === 0 && !showZero);
  const count = isDot ? '' : formatCount(content, maxCount);
  // The label is 16 high and at least 16 wide, so one character without padding makes a capsule
  // with radius 8 a circle.
  const shape = isDot
    ? styles.dot
    : [styles.label, { borderRadius: type === 'square' ? 2 : 8, paddingHorizontal: count.length === 1 ? 0 : 3 }];

  return (
    <View
      {...viewProps}
      style={[
        styles.badge,
        shape,
        { backgroundColor: badgeColor, borderColor: badgeColor },
        position && getCornerStyle(position, type === 'dot' || !showZero ? 2 : 7),
        style,
      ]}
    >
      {count ? (
        <Text numberOfLines={1} style={[styles.count, { color: badgeTextColor }, countStyle]}>
          {count}
        </Text>
      ) : (
        !isDot && children
      )}
    </View>
  );
}

function formatCount(content: string | number | undefined, maxCount: number): string {
  if (content === undefined || content === null) return '';
  // With a maximum of 99, 100 becomes "99+" and 99 stays as it is. Text such as "new" converts to
  // NaN, which is never greater, so it passes unchanged.
  return Number(content) > maxCount ? `${maxCount}+` : String(content);
}

/**
 * Negative insets push the badge out over the parent's edges: "top-left" with an offset of 7 gives
 * top -7 and left -7.
 */
function getCornerStyle(position: BadgePosition, offset: number): ViewStyle {
  return {
    position: 'absolute',
    [position.startsWith('top') ? 'top' : 'bottom']: -offset,
    [position.endsWith('left') ? 'left' : 'right']: -offset,
  };
}

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderWidth: 0, overflow: 'hidden' },
  label: { height: 16, minWidth: 16 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  count: { fontSize: 11 },
});
