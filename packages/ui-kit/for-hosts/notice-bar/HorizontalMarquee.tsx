/*
 * Draws the notices side by side and moves the line by exactly its own width in a loop. The first
 * copy is measured by onLayout, and its width sets the distance, the number of copies and, without
 * `duration`, the time of a pass. As all copies look the same, the start and the end of a pass
 * show the same picture, which hides the restart.
 */
import { useNativeDriver } from '@pelloq/platform/system';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollView } from '../../scroll-view';
import type { MarqueeProps, Notice } from './marqueeProps';
import { NoticeText } from './NoticeText';

/** Scrolls all notices past in one endless line. */
export function HorizontalMarquee<Item extends Notice>({
  notices,
  direction,
  box,
  height,
  delay = 0,
  speed = 40,
  duration,
  itemMaxWidth,
  ...text
}: MarqueeProps<Item>) {
  const { width: windowWidth } = useWindowDimensions();
  // The initializer runs once, so later renders keep the value that the running animation moves.
  const [position] = useState(() => new Animated.Value(0));
  // Width of one copy. A line of 150 in a window of 390 gives 1 + 3 = 4 copies; shifted by 150,
  // they still cover 450 points.
  const [lineWidth, setLineWidth] = useState(0);
  // A line of 600 points at the default speed takes 1000 * 600 / 40 = 15000 ms.
  const lineDuration = duration ?? (1000 * lineWidth) / speed;

  useEffect(() => {
    // The width is 0 until the first layout, so there is no distance to scroll yet.
    if (lineWidth === 0) return;
    const scroll = Animated.timing(position, {
      toValue: 1,
      duration: lineDuration,
      easing: Easing.linear,
      useNativeDriver,
    });
    // The delay stands outside the loop, so it passes once and not before each round.
    const animation = Animated.sequence([Animated.delay(delay), Animated.loop(scroll)]);
    animation.start();
    return () => animation.stop();
  }, [position, lineWidth, lineDuration, delay]);

  // Renders enough copies of the line to fill the full screen width until the animation restarts.
  const lines = lineWidth > 0 ? 1 + Math.ceil(windowWidth / lineWidth) : 1;
  // To move right, the line starts one width to the left and ends at 0. Any other direction
  // scrolls left.
  const ends = direction === 'right' ? [-lineWidth, 0] : [0, -lineWidth];
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: ends });

  return (
    // The scroll view allows the line to be wider than its container.
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={[styles.box, { height }, box]}
    >
      <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
        {Array.from({ length: lines }, (_, line) => (
          <View
            key={line}
            style={[styles.row, styles.line]}
            onLayout={line === 0 ? event => setLineWidth(event.nativeEvent.layout.width) : undefined}
          >
            {notices.map((notice, index) => (
              <NoticeText
                key={index}
                {...text}
                notice={notice}
                isCopy={line > 0}
                numberOfLines={1}
                style={{ height, maxWidth: itemMaxWidth }}
              />
            ))}
          </View>
        ))}
      </Animated.View>
    </ScrollView>
  );
}

/**
 * Also used as padding after the last notice, so the measured width includes the space before the
 * next copy.
 */
const gap = 20;

const styles = StyleSheet.create({
  box: { flexGrow: 0, flexShrink: 1 },
  row: { flexDirection: 'row' },
  line: { gap, paddingRight: gap },
});
