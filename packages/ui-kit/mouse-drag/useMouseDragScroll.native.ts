import type { RefObject } from 'react';

/**
 * Does nothing with the ref, so shared components can call it.
 */
export function useMouseDragScroll(_scroller: RefObject<{ getScrollableNode: () => unknown } | null>) {}
