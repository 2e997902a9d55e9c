/*
 * Stacks the notices in a strip and moves it by one notice height at a time behind a box that
 * clips the rest. `position` counts notices from 0 to `length`, and the interpolation turns it
 * into points. The direction therefore changes only the strip and its end offsets, not the
 * animation.
 */
import { useNativeDriver } from '@pelloq/platform/system';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { MarqueeProps, Notice } from './marqueeProps';
import { NoticeText } from './NoticeText';

/** Shows one notice at a time and scrolls to the next one after a pause. */
export function VerticalMarquee<Item extends Notice>({
  notices,
  direction,
  box,
  height,
  delay = 1200,
  duration = 600,
  ...text
}: MarqueeProps<Item, 'up' | 'down'>) {
  const [position] = useState(() => new Animated.Value(0));
  const { length } = notices;

  useEffect(() => {
    // A single notice stays still, as there is no other one to scroll to.
    if (length < 2) return;
    const moveTo = (toValue: number) =>
      Animated.timing(position, { toValue, delay, duration, easing: Easing.linear, useNativeDriver });
    // Three notices give moves to 1, 2 and 3, each after its own pause. The loop then starts again
    // from 0.
    const animation = Animated.loop(Animated.sequence(Array.from({ length }, (_, index) => moveTo(index + 1))));
    animation.start();
    return () => animation.stop();
  }, [position, length, delay, duration]);

  // Repeats the first notice at the end, so that the jump back to the start isn't visible.
  const strip = [...notices, ...notices.slice(0, 1)];
  const ends = [0, -length * height];
  // Notices A, B, C become the strip A, C, B, A. At a height of 35 it starts at -105 on the last A
  // and moves to -70, where B shows, so the reading order is kept.
  if (direction === 'down') {
    strip.reverse();
    ends.reverse();
  }
  // `length || 1` keeps the input range from collapsing to [0, 0] if there are no notices.
  const translateY = position.interpolate({ inputRange: [0, length || 1], outputRange: ends });

  return (
    <View style={[styles.box, { height }, box]}>
      <Animated.View style={{ transform: [{ translateY }] }}>
        {strip.map((notice, index) => (
          <NoticeText key={index} {...text} notice={notice} isCopy={index === length} style={{ height }} />
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexShrink: 1, overflow: 'hidden' },
});
