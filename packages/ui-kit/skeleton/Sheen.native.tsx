/*
 * Slides a gradient highlight across its parent in an endless loop. One animated value runs from 0
 * to 1 per pass and is mapped to a horizontal offset; unmounting stops the loop.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Gradient } from '../gradient';
import { type SheenProps, sheenDuration } from './sheenProps';

export function Sheen({ range, share, gradient }: SheenProps) {
  const [position] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const running = Animated.loop(
      Animated.timing(position, {
        toValue: 1,
        duration: sheenDuration,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: true,
      }),
    );
    running.start();
    return () => running.stop();
  }, [position]);

  const width = range * share;
  // With a range of 200 and a share of 0.3, the highlight is 60 wide and travels 140, ending flush
  // with the right edge.
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, range - width] });
  return (
    <Animated.View style={{ width, height: '100%', transform: [{ translateX }] }}>
      <Gradient {...gradient} style={{ flex: 1 }} />
    </Animated.View>
  );
}
