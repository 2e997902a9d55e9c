import { type RefObject, useEffect } from 'react';
import { enableMouseDragScroll } from './enableMouseDragScroll';

type Scroller = { getScrollableNode: () => HTMLElement };

/** Lets the user scroll a horizontal scroll view or list by dragging it with the mouse. */
export function useMouseDragScroll(scroller: RefObject<Scroller | null>) {
  useEffect(() => {
    const element = scroller.current?.getScrollableNode();
    if (!element) return;

    return enableMouseDragScroll(element, {
      horizontal: true,
      onGrab() {
        // Prevents the drag from selecting text.
        getSelection()?.removeAllRanges();
        element.style.userSelect = 'none';
      },
      onRelease() {
        element.style.userSelect = '';
      },
    });
  }, [scroller]);
}
