/*
 * Draws a single notice for both marquees. Without `onClick` it has no button role, ignores
 * presses and can't be reached by keyboard.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '../../text';
import { Touchable } from '../../touchable';
import type { MarqueeProps, Notice } from './marqueeProps';

type NoticeTextProps<Item extends Notice> = Pick<MarqueeProps<Item>, 'textStyle' | 'numberOfLines' | 'onClick'> & {
  /**
   * Passed to `onClick` as a whole, so the caller gets back any extra fields of its own type.
   */
  notice: Item;
  /**
   * Whether the notice is a duplicate that makes the animation endless. Screen readers and keyboard focus skip
   * duplicates.
   */
  isCopy: boolean;
  style: StyleProp<ViewStyle>;
};

export function NoticeText<Item extends Notice>({
  notice,
  isCopy,
  textStyle,
  numberOfLines,
  onClick,
  style,
}: NoticeTextProps<Item>) {
  // A copy still reacts to touch, because it may be the one on the screen when the user presses.
  return (
    <Touchable
      role={onClick && 'button'}
      aria-hidden={isCopy}
      tabIndex={isCopy || !onClick ? -1 : 0}
      disabled={!onClick}
      onPress={() => onClick?.(notice)}
      style={[styles.centred, style]}
    >
      <Text numberOfLines={numberOfLines} style={textStyle}>
        {notice.value}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  centred: { justifyContent: 'center' },
});
