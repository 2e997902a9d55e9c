/*
 * Turns its children endlessly with a looped animation on the native driver, restarted when the
 * duration changes.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { RotateViewProps } from './rotateViewProps';

export function RotateView({ size, duration, style, children, ...props }: RotateViewProps) {
  // The initializer runs once, so all renders share one value.
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    progress.setValue(0);
    const animation = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true }),
    );
    animation.start();
    return () => animation.stop();
  }, [progress, duration]);

  // A progress of 0.25 gives 90deg; 0deg and 360deg look alike, so the loop has no visible jump.
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View {...props} style={[{ width: size, height: size }, style, { transform: [{ rotate }] }]}>
      {children}
    </Animated.View>
  );
}
