import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { RotateViewProps } from './rotateViewProps';

export function RotateView({ size, duration, style, children, ...props }: RotateViewProps) {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    turn.setValue(0);
    const turning = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn, duration]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View {...props} style={[{ width: size, height: size }, style, { transform: [{ rotate }] }]}>
      {children}
    </Animated.View>
  );
}
