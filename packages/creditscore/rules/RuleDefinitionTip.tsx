/*
 * Draws a round question mark button that opens a dialog with the rule name as its title and the
 * definition as its message. The dialog is opened by a call instead of being rendered, so the
 * component needs no state for it. Texts left undefined become empty strings, which keeps the word
 * "undefined" out of the message and the accessibility label.
 */
import { Dialog } from '@pelloq/ui-kit/dialog';
import { colorToRGBA } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type RuleDefinitionTipProps = { title?: string; message?: string; style?: StyleProp<ViewStyle> };

/** Question mark button that shows the definition of a rule. */
export function RuleDefinitionTip({ title = '', message = '', style }: RuleDefinitionTipProps) {
  const show = () => Dialog.show({ title, message: `指标定义：${message}`, actions: [{ title: '确定' }] });

  return (
    <Touchable aria-label={`${title}指标定义`} hitSlop={12} onPress={show} style={[styles.mark, style]}>
      <Text style={styles.text}>?</Text>
    </Touchable>
  );
}

const { Warning } = Palette.Theme;

const styles = StyleSheet.create({
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: colorToRGBA(Warning, 0.12),
  },
  text: { fontSize: 13, lineHeight: 20, color: Warning },
});
