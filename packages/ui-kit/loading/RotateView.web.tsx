/*
 * Rotates its children with a CSS keyframe animation that needs no effect or timer.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { RotateViewProps } from './rotateViewProps';

/** Rotates its children by CSS, which continues while JavaScript is busy. */
export function RotateView({ size, duration, style, children, ...props }: RotateViewProps) {
  // Only these values depend on the props: a duration of 600 becomes "600ms".
  const rotation = { width: size, height: size, animationDuration: `${duration}ms` };
  // The caller's style can change the size, but the keyframes come last and win.
  return (
    <View {...props} style={[rotation, style, styles.rotating]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  rotating: {
    animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
});
