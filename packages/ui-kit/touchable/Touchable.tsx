import type { Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import { useAccidentalPressFilter } from '../presses';
import { HitSlopArea } from './HitSlopArea';

export type TouchableProps = Omit<PressableProps, 'style' | 'accessibilityRole'> & {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** Set to false for an additional touch area around other buttons. Screen readers and the Tab key then skip it. */
  accessible?: boolean;
  /** Whether a toggle button is on. Phones report this as selected. */
  'aria-pressed'?: boolean;
  /**
   * Name shared by buttons that users press in quick succession at the same spot, such as those that remove the items
   * of a list. By default their `aria-label`.
   */
  action?: string;
  /** Style while pressed. Pass null for no feedback. */
  pressedStyle?: StyleProp<ViewStyle>;
};

/** Pressable element with feedback, for everything that isn't a `Button`. `hitSlop` also works in browsers. */
export function Touchable({
  style,
  pressedStyle = styles.pressed,
  hitSlop,
  disabled,
  accessible = true,
  action,
  onPress,
  children,
  ...props
}: TouchableProps) {
  const press = useAccidentalPressFilter(onPress, action ?? props['aria-label']);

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
          {hitSlop && !disabled ? <HitSlopArea slop={hitSlop} /> : null}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.55 },
});
