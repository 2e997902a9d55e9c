/*
 * Shows one formatted date as a pressable box with a calendar glyph, or as plain text when the
 * element is read-only. It holds no state: the caller formats the value and opens the picker in
 * `onPress`.
 */
import { Glyph } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ElementStatus } from '../element';
import { dateGlyphs } from './dateGlyphs';

type DateValueItemProps = {
  status?: ElementStatus;
  value: string;
  placeholder: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

export function DateValueItem({ status, value, placeholder, style, onPress }: DateValueItemProps) {
  // Returns before the placeholder is used, so an empty read-only date shows no text and can't be
  // pressed.
  if (status === 'readonly') return <Text style={styles.plain}>{value}</Text>;

  const isDisabled = status === 'disabled';
  // An empty string means no date, which gives the placeholder the subordinate colour. The
  // disabled colour takes precedence over both choices below.
  const color = value ? Palette.Text.Primary : Palette.Text.Subordinate;
  return (
    <Touchable disabled={isDisabled} hitSlop={6} onPress={onPress} style={[styles.box, style]}>
      <Text style={[styles.text, { color: isDisabled ? Palette.Text.Tip : color }]}>{value || placeholder}</Text>
      <Glyph path={dateGlyphs.calendar} size={12} color={isDisabled ? Palette.Text.Tip : Palette.Text.Subordinate} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  plain: { flexShrink: 1, fontSize: 16, color: Palette.Text.Primary },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    justifyContent: 'space-between',
    gap: 6,
    minWidth: 125,
    minHeight: 32,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: Palette.Ribs.Background,
  },
  text: { flexShrink: 1, fontSize: 13 },
});
