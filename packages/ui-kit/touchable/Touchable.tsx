import type { Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import { useHeldRemoval } from '../presses';
import { TouchArea } from './TouchArea';

export type TouchableProps = Omit<PressableProps, 'style' | 'accessibilityRole'> & {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** False where it only helps the hand: a screen reader and the Tab key pass it by, and find the buttons inside. */
  accessible?: boolean;
  /** Whether it is switched on. A phone knows that as selected. */
  'aria-pressed'?: boolean;
  /** What shows that a finger is on it; null for nothing. */
  pressedStyle?: StyleProp<ViewStyle>;
};

/** Whatever can be pressed and isn't a `Button`. `hitSlop` reaches beyond its edges, in a browser too. */
export function Touchable({
  style,
  pressedStyle = styles.pressed,
  hitSlop,
  disabled,
  accessible = true,
  onPress,
  children,
  ...props
}: TouchableProps) {
  const press = useHeldRemoval(onPress);

  return (
    <Pressable
      {...(accessible ? { role: 'button' } : { accessible, tabIndex: -1 })}
      hitSlop={hitSlop}
      disabled={disabled}
      accessibilityState={{ selected: props['aria-pressed'] }}
      {...props}
      onPress={press}
      style={({ pressed }) => [style, pressed && pressedStyle]}
    >
      {state => (
        <>
          {hitSlop && !disabled ? <TouchArea slop={hitSlop} /> : null}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.55 },
});
