import type { SlidingScreensProps } from './slidingScreensProps';

/** A phone's own stack slides by itself. */
export const SlidingScreens = ({ children }: SlidingScreensProps) => children;
