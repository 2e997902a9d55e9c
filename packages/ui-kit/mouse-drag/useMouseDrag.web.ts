import { type RefObject, useEffect } from 'react';
import { dragByMouse } from './dragByMouse';

type Scroller = { getScrollableNode: () => HTMLElement };

/** A mouse drags a sideways scrolling view or list as a finger does. */
export function useMouseDrag(scroller: RefObject<Scroller | null>) {
  useEffect(() => {
    const element = scroller.current?.getScrollableNode();
    if (!element) return;

    return dragByMouse(element, {
      horizontal: true,
      onGrab() {
        // The text under the mouse isn't meant.
        getSelection()?.removeAllRanges();
        element.style.userSelect = 'none';
      },
      onRelease() {
        element.style.userSelect = '';
      },
    });
  }, [scroller]);
}
