import type { RefObject } from 'react';
import type { Animated } from 'react-native';

/** State of a swipe. "again" is a swipe that began before the previous one had ended. It may skip a page. */
export type TabSwipeState = 'none' | 'held' | 'released' | 'again';

export type SwipeTargetReporterProps = {
  /** Scroll position of the pages, as a fractional page index. */
  position: Animated.AnimatedInterpolation<number>;
  index: number;
  swipe: RefObject<TabSwipeState>;
  onReach: (index: number) => void;
};
