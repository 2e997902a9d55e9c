import type { RefObject } from 'react';
import type { Animated } from 'react-native';

export type ReleasedPagesProps = {
  /** Where the pages are, in pages. */
  position: Animated.AnimatedInterpolation<number>;
  index: number;
  /** Whether the pages run on after a swipe. */
  areReleased: RefObject<boolean>;
  onReach: (index: number) => void;
};
