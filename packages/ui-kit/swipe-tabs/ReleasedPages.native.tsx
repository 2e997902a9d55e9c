import type { ReleasedPagesProps } from './releasedPagesProps';

/** Not needed on phones, where the pager immediately reports the page to which a swipe leads. */
export const ReleasedPages = (_: ReleasedPagesProps) => null;
