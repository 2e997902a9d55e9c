import { Animated, Keyboard, Pressable, StyleSheet, TextInput } from 'react-native';
import { markTapAsAccidental, useAccidentalPressFilter } from '../presses';

export type BackdropProps = {
  color: string;
  opacity: number | Animated.AnimatedInterpolation<number>;
  /** If omitted, the backdrop only prevents touches on the content behind it. */
  onPress?: () => void;
  testID?: string;
};

/**
 * Returns whether the user is typing. A press on the backdrop should then only close the keyboard, not discard the
 * input. Also checks the focus, since Android may not report that the keyboard of a modal has closed.
 */
const isTyping = () => Keyboard.isVisible() && Boolean(TextInput.State.currentlyFocusedInput());

export function Backdrop({ color, opacity, onPress, testID }: BackdropProps) {
  const press = useAccidentalPressFilter(() => (isTyping() ? Keyboard.dismiss() : onPress?.()));
  const layer = [StyleSheet.absoluteFill, { backgroundColor: color, opacity }];
  if (!onPress) return <Animated.View onStartShouldSetResponder={markTapAsAccidental} style={layer} testID={testID} />;

  return (
    <Pressable
      style={[StyleSheet.absoluteFill, styles.plain]}
      onPress={press}
      accessible={false}
      tabIndex={-1}
      testID={testID}
    >
      <Animated.View style={layer} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  plain: { cursor: 'auto' },
});
