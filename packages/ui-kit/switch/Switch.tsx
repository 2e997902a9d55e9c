/*
 * Shows a switch whose knob slides to the current value, which comes either from the parent or
 * from the switch's own state. A press only changes the value. An effect then notices that the
 * knob rests on the wrong side and starts the animation, and the end of the animation triggers the
 * effect again. One animated position drives the knob, the track color and the opacity of the
 * texts, so they can't get out of step.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet } from 'react-native';
import { Text } from '../text';
import { Palette, useComponentColors } from '../theme';
import { Touchable } from '../touchable';
import { switchSizes } from './sizes';

export type SwitchProps = {
  /** Accessibility label, since a switch has no visible label of its own. */
  'aria-label'?: string;
  /** Current value. If omitted, the switch manages its own value. */
  value?: boolean;
  /**
   * Only read on the first render, and without effect while `value` is given.
   */
  initialValue?: boolean;
  disabled?: boolean;
  /**
   * Shows a spinner in the knob and disables the switch in the same way as `disabled`.
   */
  loading?: boolean;
  size?: keyof typeof switchSizes;
  /** Track color when on. */
  bgColor?: string;
  /** Track color when off. */
  inactiveColor?: string;
  showText?: boolean;
  /**
   * Receives the requested value. If `value` is given, the knob stays where it is until the parent
   * passes the new one.
   */
  onChange?: (value: boolean) => void;
};

export function Switch({
  'aria-label': accessibilityLabel,
  value,
  initialValue = true,
  disabled = false,
  loading = false,
  size = 'normal',
  bgColor,
  inactiveColor,
  showText = false,
  onChange,
}: SwitchProps) {
  const colors = useComponentColors('Switch', { primaryColor: bgColor, inactiveColor });
  const [ownValue, setOwnValue] = useState(initialValue);
  const isOn = typeof value === 'boolean' ? value : ownValue;
  const isInactive = disabled || loading;
  const look = switchSizes[size];

  // Free space beside the knob: 38 - 2 * 4 - 12 = 18 for "normal" and 54 - 2 * 2 - 24 = 26 for
  // "large".
  const [knobDistance] = useState(look.track.width - 2 * look.track.padding - look.knob);
  const [position] = useState(() => new Animated.Value(0));
  // Side on which the knob last came to rest. It starts as off, matching the position 0, so a
  // switch that is initially on slides there after mounting.
  const [restsOn, setRestsOn] = useState(false);
  // A ref, so that `toggle` and the effect see a change at once and without another render.
  const isAnimating = useRef(false);

  // Runs again after each animation, because the value may have changed in the meantime.
  useEffect(() => {
    if (isAnimating.current || restsOn === isOn) return;
    isAnimating.current = true;
    // The track color is animated as well, which the native driver doesn't support.
    Animated.timing(position, { toValue: isOn ? knobDistance : 0, duration: 160, useNativeDriver: false }).start(() => {
      // Has to be cleared before the state update, since the effect that follows would otherwise
      // return early and leave the knob on the wrong side.
      isAnimating.current = false;
      // Stores the side this animation was heading for, not the latest value. If the value went
      // from on to off on the way, `restsOn` becomes true, differs from `isOn`, and the effect
      // moves the knob back.
      setRestsOn(isOn);
    });
  }, [isOn, restsOn, position, knobDistance]);

  function toggle() {
    if (isAnimating.current) return;
    onChange?.(!isOn);
    // Flips even if `value` is given, but `isOn` ignores it then.
    setOwnValue(!ownValue);
  }

  // Maps the knob's offset to another range: halfway, at 9 of 18, an opacity from 0 to 1 is 0.5.
  const interpolate = <Output extends string | number>(off: Output, on: Output) =>
    position.interpolate<Output>({ inputRange: [0, knobDistance], outputRange: [off, on] as string[] | number[] });

  return (
    <Touchable
      testID="Switch"
      role="switch"
      aria-label={accessibilityLabel}
      aria-checked={isOn}
      disabled={isInactive}
      onPress={toggle}
      style={{ width: look.track.width }}
    >
      <Animated.View
        style={[
          styles.track,
          look.track,
          isInactive && styles.inactive,
          { backgroundColor: interpolate(colors.inactiveColor, colors.primaryColor) },
        ]}
      >
        {showText && (
          <Animated.View style={[styles.label, look.on, { opacity: interpolate(0, 1) }]}>
            <Text style={[styles.on, look.label]}>开</Text>
          </Animated.View>
        )}
        <Animated.View
          style={[styles.knob, { width: look.knob, height: look.knob, transform: [{ translateX: position }] }]}
        >
          {loading && <ActivityIndicator aria-hidden size={look.spinner} color={colors.primaryColor} />}
        </Animated.View>
        {showText && (
          <Animated.View style={[styles.label, look.off, { opacity: interpolate(1, 0) }]}>
            <Text style={[styles.off, look.label]}>关</Text>
          </Animated.View>
        )}
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { borderRadius: 9999 },
  inactive: { opacity: 0.4 },
  knob: { alignItems: 'center', justifyContent: 'center', borderRadius: 9999, backgroundColor: Palette.Theme.White },
  label: { position: 'absolute' },
  on: { color: Palette.Text.White },
  off: { color: Palette.Text.Subordinate },
});
