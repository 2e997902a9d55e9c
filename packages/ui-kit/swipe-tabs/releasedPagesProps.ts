import type { RefObject } from 'react';
import type { Animated } from 'react-native';

/** "again" is a swipe that began before the last one had led anywhere: it may pass a page on its way. */
export type Swipe = 'none' | 'held' | 'released' | 'again';

export type ReleasedPagesProps = {
  /** Where the pages are, in pages. */
  position: Animated.AnimatedInterpolation<number>;
  index: number;
  swipe: RefObject<Swipe>;
  onReach: (index: number) => void;
};
