import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { RotateViewProps } from './rotateViewProps';

// A CSS animation keeps turning while JavaScript is busy, which is just when a waiting sign is shown.
export function RotateView({ size, duration, style, children, ...props }: RotateViewProps) {
  const turn = { width: size, height: size, animationDuration: `${duration}ms` };
  return (
    <View {...props} style={[turn, style, styles.turning]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  turning: {
    animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
});
