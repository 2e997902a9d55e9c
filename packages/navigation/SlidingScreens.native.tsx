import type { SlidingScreensProps } from './slidingScreensProps';

/** On phones the native stack animates its screens. */
export const SlidingScreens = ({ children }: SlidingScreensProps) => children;
