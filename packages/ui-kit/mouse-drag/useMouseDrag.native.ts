/*
 * Accepts the same ref as on the web but does nothing.
 */
import type { RefObject } from 'react';

export function useMouseDrag(_scroller: RefObject<{ getScrollableNode: () => unknown } | null>) {}
