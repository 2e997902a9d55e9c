import type { ReleasedPagesProps } from './releasedPagesProps';

/** A phone's pager tells at once which page a swipe leads to. */
export const ReleasedPages = (_: ReleasedPagesProps) => null;
