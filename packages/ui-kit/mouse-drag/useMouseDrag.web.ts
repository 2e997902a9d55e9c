import { type RefObject, useEffect } from 'react';
import type { ScrollView } from 'react-native';

/** A mouse drags a sideways scrolling view as a finger does. */
export function useMouseDrag(scroller: RefObject<ScrollView | null>) {
  useEffect(() => {
    // In a browser the scroll view is its element.
    const element = scroller.current as unknown as HTMLElement | null;
    if (!element) return;
    element.addEventListener('pointerdown', startDrag);
    return () => element.removeEventListener('pointerdown', startDrag);
  }, [scroller]);
}

function startDrag(down: PointerEvent) {
  if (down.pointerType !== 'mouse' || down.button !== 0) return;
  const element = down.currentTarget as HTMLElement;
  const start = element.scrollLeft;
  const drag = new AbortController();
  let isDragged = false;

  const move = ({ clientX }: PointerEvent) => {
    isDragged ||= Math.abs(clientX - down.clientX) > 4;
    if (isDragged) element.scrollLeft = start + down.clientX - clientX;
  };
  const end = () => {
    drag.abort();
    // What lies under the mouse isn't meant.
    if (isDragged) window.addEventListener('click', swallow, { capture: true, once: true });
    setTimeout(() => window.removeEventListener('click', swallow, true));
  };
  const { signal } = drag;
  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', end, { signal });
  window.addEventListener('pointercancel', end, { signal });
  // Nor is its text.
  window.addEventListener('selectstart', event => isDragged && event.preventDefault(), { signal });
}

const swallow = (event: Event) => event.stopPropagation();
