/*
 * Renders a list row with an optional icon, a title with subtitle and tag on the left, and a value
 * with an arrow on the right. With `onPress` the row becomes a touchable button; without it, it is
 * a plain view. Title, subtitle and value go through `Part`, which accepts either text to be
 * styled or a ready element. Theme colors come before the caller's styles, so the styles win.
 */
import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon, type IconProps } from '../icon';
import { Text } from '../text';
import { Palette, useComponentColors } from '../theme';
import { Touchable } from '../touchable';

export type CellProps = {
  title?: ReactNode;
  subtitle?: ReactNode;
  value?: ReactNode;
  /** Text of a small red tag after the title. */
  tips?: string;
  /** Shows a red "*" before the title. */
  required?: boolean;
  /**
   * Without a `name` no icon is shown, whatever else is set.
   */
  iconProps?: Partial<IconProps>;
  /** Element between the icon and the title. */
  leftComponent?: ReactNode;
  /** Shows an arrow on the right. Cells with `onPress` always have one. */
  arrow?: boolean;
  arrowDirection?: 'left' | 'right' | 'up' | 'down';
  onPress?: () => void;
  titleColor?: string;
  subTitleColor?: string;
  valueColor?: string;
  iconFontColor?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  leftStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
};

/**
 * The arrow glyph points right, so each direction is a clockwise turn from there.
 */
const arrowTurns = { right: '0deg', down: '90deg', left: '180deg', up: '270deg' };

export function Cell({
  title,
  subtitle,
  value,
  tips,
  required = false,
  iconProps,
  leftComponent,
  arrow = false,
  arrowDirection = 'right',
  onPress,
  titleColor,
  subTitleColor,
  valueColor,
  iconFontColor,
  style,
  titleStyle,
  subtitleStyle,
  valueStyle,
  leftStyle,
  rightStyle,
}: CellProps) {
  // The color props are passed as overrides under the names the theme uses, and the result
  // supplies each color below.
  const colors = useComponentColors('Cell', { titleColor, subTitleColor, valueColor, iconFontColor });
  // A plain view keeps rows without a handler from reacting to touches or being announced as
  // buttons.
  const Row = onPress ? Touchable : View;

  // Padding shrinks when there is a subtitle: 24 + 22 for the lines plus 2 × 10 gives 66. A title
  // alone needs 24 + 2 × 13 = 50, so the minimum height of 56 applies. In the icon, size and color
  // precede the spread, so `iconProps` can replace them.
  return (
    <Row
      role={onPress && 'button'}
      onPress={onPress}
      style={[styles.row, { paddingVertical: subtitle ? 10 : 13 }, style]}
    >
      {required && <Text style={styles.required}>*</Text>}
      {iconProps?.name && (
        <View style={styles.icon}>
          <Icon color={colors.iconFontColor} size={18} {...iconProps} name={iconProps.name} />
        </View>
      )}
      {leftComponent}
      <View style={[styles.left, leftStyle]}>
        <View style={styles.titles}>
          <Part content={title} style={[styles.title, { color: colors.titleColor }, titleStyle]} />
          <Part content={subtitle} style={[styles.subtitle, { color: colors.subTitleColor }, subtitleStyle]} />
        </View>
        {tips && <CellTag text={tips} />}
      </View>
      <View style={[styles.right, rightStyle]}>
        <Part content={value} style={[styles.value, { color: colors.valueColor }, valueStyle]} />
        {(arrow || onPress) && (
          <Icon
            name="icnavigation_arrow_right"
            size={16}
            color={Palette.Text.Subordinate}
            style={[styles.arrow, { transform: [{ rotate: arrowTurns[arrowDirection] ?? '0deg' }] }]}
          />
        )}
      </View>
    </Row>
  );
}

// Makes the tag available on its own, for instance inside a custom title element.
Cell.Tag = CellTag;

function CellTag({ text }: { text: string }) {
  return (
    <View style={styles.tag}>
      <Text style={styles.tagText}>{text}</Text>
    </View>
  );
}

/**
 * Elements are returned untouched, so neither the theme color nor the style props reach them; they
 * must bring their own styling. The number 0 is shown as text, while an empty string, null or
 * false leaves nothing, not even an empty line.
 */
function Part({ content, style }: { content: ReactNode; style: StyleProp<TextStyle> }) {
  if (isValidElement(content)) return content;
  return content || content === 0 ? <Text style={style}>{content}</Text> : null;
}

/**
 * Both halves have `flex: 1` and share the free width equally. The value may shrink but the arrow
 * may not, so a long value wraps instead of squeezing the arrow.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    backgroundColor: Palette.Theme.White,
  },
  required: { paddingRight: 5, fontSize: 14, color: Palette.Theme.Danger },
  icon: { marginRight: 8 },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 14 },
  titles: { flexShrink: 1 },
  title: { fontSize: 16, lineHeight: 24 },
  subtitle: { fontSize: 14, lineHeight: 22 },
  tag: { marginLeft: 12, paddingHorizontal: 7, borderRadius: 100, backgroundColor: Palette.Theme.Danger },
  tagText: { fontSize: 11, lineHeight: 16, color: Palette.Theme.White },
  right: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', paddingLeft: 14 },
  // A long value without spaces, such as an e-mail address, can break at any character.
  value: { flexShrink: 1, minWidth: 0, fontSize: 16, lineHeight: 24, textAlign: 'right' },
  arrow: { flexShrink: 0, marginLeft: 4 },
});
