import type { SwipeTargetReporterProps } from './swipeTargetReporterProps';

/** Not needed on phones, where the pager immediately reports the page to which a swipe leads. */
export const SwipeTargetReporter = (_: SwipeTargetReporterProps) => null;
