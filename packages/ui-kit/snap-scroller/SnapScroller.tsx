import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { ScrollView } from '../scroll-view';
import type { SnapScrollerProps } from './snapScrollerProps';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Scrolls from stop to stop and never rests between two. */
export function SnapScroller({
  ref,
  horizontal = false,
  size,
  step,
  count,
  index,
  paging = false,
  onPass,
  onRest,
  children,
  ...view
}: SnapScrollerProps) {
  const scroller = useRef<ScrollView>(null);
  const motion = useRef<{ isMoving: boolean; passed: number; goal?: number }>({ isMoving: false, passed: index });
  const [rests, setRests] = useState(0);

  const axis = horizontal ? 'x' : 'y';
  const offsetOf = (stop: number) => ({ x: 0, y: 0, [axis]: stop * step });
  const stopAt = (event: ScrollEvent) => {
    const stop = Math.round(event.nativeEvent.contentOffset[axis] / step);
    return Math.max(0, Math.min(stop, count - 1));
  };

  // Later ones would break into a scroll under way.
  const [firstOffset] = useState(() => offsetOf(index));

  function stand() {
    if (motion.current.isMoving) return;
    motion.current.passed = index;
    scroller.current?.scrollTo({ ...offsetOf(index), animated: false });
  }

  function pass(event: ScrollEvent) {
    const stop = stopAt(event);
    if (!motion.current.isMoving || stop === motion.current.passed) return;
    motion.current.passed = stop;
    onPass(stop);
  }

  const rest = (event: ScrollEvent) => restAt(stopAt(event));

  function restAt(stop: number) {
    if (!motion.current.isMoving) return;
    motion.current = { isMoving: false, passed: stop };
    onRest(stop);
    setRests(before => before + 1);
  }

  function release(event: ScrollEvent) {
    const { contentOffset, targetContentOffset } = event.nativeEvent;
    // iOS tells of no momentum when the finger leaves the content standing at a stop.
    if (targetContentOffset?.[axis] === contentOffset[axis]) rest(event);
  }

  // After each rest too: the owner may have kept its own stop.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rests are counted for this effect
  useLayoutEffect(stand, [index, step, rests]);

  useImperativeHandle(ref, () => ({
    moveTo(stop) {
      if (stop === index) return;
      motion.current = { ...motion.current, isMoving: true, goal: stop };
      scroller.current?.scrollTo({ ...offsetOf(stop), animated: true });
    },
    settle: () => restAt(motion.current.goal ?? motion.current.passed),
  }));

  return (
    <ScrollView
      {...view}
      ref={scroller}
      horizontal={horizontal}
      nestedScrollEnabled
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      contentOffset={firstOffset}
      snapToInterval={step}
      disableIntervalMomentum={paging}
      decelerationRate={paging ? 'fast' : 'normal'}
      scrollEventThrottle={16}
      onScrollBeginDrag={() => {
        motion.current = { ...motion.current, isMoving: true, goal: undefined };
      }}
      onScroll={pass}
      onScrollEndDrag={release}
      onMomentumScrollEnd={rest}
      // A stop beyond the old content can be reached only now.
      onContentSizeChange={stand}
    >
      <View style={{ [horizontal ? 'width' : 'height']: size + Math.max(0, count - 1) * step }}>{children}</View>
    </ScrollView>
  );
}
