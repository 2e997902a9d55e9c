/*
 * Lays out one pressable row: a left icon, a column with title and subtitle that takes up the
 * remaining width, then the right-hand texts, the right icon and an arrow. The text and icon slots
 * go through two helpers, which wrap plain values in the kit's components and pass elements
 * through, so a caller can replace a slot completely.
 */
import { Colors } from '@pelloq/look';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

export type ListItemProps = {
  /** Strings get the row's default text style; elements are rendered unchanged. */
  title?: ReactNode;
  subtitle?: ReactNode;
  rightTitle?: ReactNode;
  rightSubtitle?: ReactNode;
  /** Element, or the name of an icon in the UI kit. */
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  chevron?: boolean;
  bottomDivider?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  /**
   * Merged after the default title style, so it wins where both set a property. Has no effect on a
   * title that is an element.
   */
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Applies to the title only.
   */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
};

export function ListItem({
  title,
  subtitle,
  rightTitle,
  rightSubtitle,
  leftIcon,
  rightIcon,
  chevron = false,
  bottomDivider = false,
  disabled = false,
  onPress,
  titleStyle,
  numberOfLines,
  style,
}: ListItemProps) {
  return (
    <Touchable disabled={disabled} onPress={onPress} style={[styles.row, bottomDivider && styles.divided, style]}>
      {renderIcon(leftIcon)}
      <View style={styles.texts}>
        {renderText(title, [styles.title, titleStyle], numberOfLines)}
        {renderText(subtitle, styles.text)}
      </View>
      {renderText(rightTitle, styles.text)}
      {renderText(rightSubtitle, styles.text)}
      {renderIcon(rightIcon)}
      {chevron && <Icon name="icnavigation_arrow_right" size={12} />}
    </Touchable>
  );
}

/**
 * A string is taken as an icon name, so plain text can't be shown in an icon slot.
 */
const renderIcon = (icon: ReactNode) => (typeof icon === 'string' ? <Icon name={icon} /> : icon);

/**
 * Numbers count as text, so a title of 0 is still drawn inside `Text`, which React Native
 * requires. Omitted values fall through and draw nothing.
 */
const renderText = (text: ReactNode, style: StyleProp<TextStyle>, numberOfLines?: number) =>
  typeof text === 'string' || typeof text === 'number' ? (
    <Text numberOfLines={numberOfLines} style={style}>
      {text}
    </Text>
  ) : (
    text
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15, backgroundColor: Colors.White },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Palette.Ribs.Divider },
  texts: { flex: 1 },
  title: { fontSize: 14, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  text: { fontSize: 14, color: Colors.SecondaryFontColor },
});
