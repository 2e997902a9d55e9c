import { Animated, Keyboard, Pressable, StyleSheet, TextInput } from 'react-native';

export type BackdropProps = {
  color: string;
  opacity: number | Animated.AnimatedInterpolation<number>;
  /** Without it the backdrop only keeps touches from what lies behind. */
  onPress?: () => void;
  testID?: string;
};

/**
 * Whoever types presses beside the field to see more, not to give up what he has entered. Android may not tell when the
 * keyboard of a window has gone.
 */
const isTyping = () => Keyboard.isVisible() && Boolean(TextInput.State.currentlyFocusedInput());

export function Backdrop({ color, opacity, onPress, testID }: BackdropProps) {
  const layer = [StyleSheet.absoluteFill, { backgroundColor: color, opacity }];
  if (!onPress) return <Animated.View style={layer} testID={testID} />;

  return (
    <Pressable
      style={[StyleSheet.absoluteFill, styles.plain]}
      onPress={() => (isTyping() ? Keyboard.dismiss() : onPress())}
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
