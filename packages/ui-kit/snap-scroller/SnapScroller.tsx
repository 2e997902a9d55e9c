import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { ScrollView } from '../scroll-view';
import type { SnapScrollerProps } from './snapScrollerProps';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Scroll view that always comes to rest at one of its evenly spaced snap points. */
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
  const motion = useRef<{ isMoving: boolean; passed: number; target?: number }>({ isMoving: false, passed: index });
  const [scrollCount, setScrollCount] = useState(0);

  const axis = horizontal ? 'x' : 'y';
  const getOffset = (stop: number) => ({ x: 0, y: 0, [axis]: stop * step });
  const getNearestStop = (event: ScrollEvent) => {
    const stop = Math.round(event.nativeEvent.contentOffset[axis] / step);
    return Math.max(0, Math.min(stop, count - 1));
  };

  // Only set on mount, because a later change would interrupt a running scroll.
  const [initialOffset] = useState(() => getOffset(index));

  function jumpToIndex() {
    if (motion.current.isMoving) return;
    motion.current.passed = index;
    scroller.current?.scrollTo({ ...getOffset(index), animated: false });
  }

  function pass(event: ScrollEvent) {
    const stop = getNearestStop(event);
    if (!motion.current.isMoving || stop === motion.current.passed) return;
    motion.current.passed = stop;
    onPass(stop);
  }

  const rest = (event: ScrollEvent) => endScrollAt(getNearestStop(event));

  function endScrollAt(stop: number) {
    if (!motion.current.isMoving) return;
    motion.current = { isMoving: false, passed: stop };
    onRest(stop);
    setScrollCount(before => before + 1);
  }

  function release(event: ScrollEvent) {
    const { contentOffset, targetContentOffset } = event.nativeEvent;
    // iOS sends no momentum events if the content is already at a snap point when the finger lifts. The scroll has
    // ended then.
    if (targetContentOffset?.[axis] === contentOffset[axis]) rest(event);
  }

  // Scrolls to `index` when it changes. Also runs after each scroll by the user, to scroll back if the parent hasn't
  // accepted the new index.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `scrollCount` only triggers the effect
  useLayoutEffect(jumpToIndex, [index, step, scrollCount]);

  useImperativeHandle(ref, () => ({
    moveTo(stop) {
      if (stop === index) return;
      motion.current = { ...motion.current, isMoving: true, target: stop };
      scroller.current?.scrollTo({ ...getOffset(stop), animated: true });
    },
    settle: () => endScrollAt(motion.current.target ?? motion.current.passed),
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
      contentOffset={initialOffset}
      snapToInterval={step}
      disableIntervalMomentum={paging}
      decelerationRate={paging ? 'fast' : 'normal'}
      scrollEventThrottle={16}
      onScrollBeginDrag={() => {
        motion.current = { ...motion.current, isMoving: true, target: undefined };
      }}
      onScroll={pass}
      onScrollEndDrag={release}
      onMomentumScrollEnd={rest}
      // Repeats the jump, because a snap point beyond the old content can only be reached after the content has grown.
      onContentSizeChange={jumpToIndex}
    >
      <View style={{ [horizontal ? 'width' : 'height']: size + Math.max(0, count - 1) * step }}>{children}</View>
    </ScrollView>
  );
}
