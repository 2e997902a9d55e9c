import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';

/** A pull begins once it has gone this far, and more downwards than sideways. */
const SLOP = 8;

type Point = { clientX: number; clientY: number };

/**
 * Follows a finger or the mouse that pulls a scroller down from its top. The scroller is the first child of `frame`;
 * `distance` is how far its pull has come, half as far as the hand.
 */
export function usePullDown(enabled: boolean, onRelease: (distance: number) => void) {
  const frame = useRef<View>(null);
  const [distance, setDistance] = useState(0);
  const release = useEffectEvent(onRelease);
  const mayPull = useEffectEvent((target: EventTarget | null) => {
    const scroller = (frame.current as unknown as HTMLElement).firstElementChild;
    const isWriting = target instanceof Element && target.closest('input, textarea');
    return enabled && !isWriting && scroller?.scrollTop === 0;
  });

  useEffect(() => {
    const node = frame.current as unknown as HTMLElement;
    const listening = new AbortController();
    const { signal } = listening;
    let start: Point | undefined;
    let pulled = 0;

    function begin(point: Point, event: Event) {
      pulled = 0;
      start = mayPull(event.target) ? point : undefined;
    }

    function move(point: Point, event: Event) {
      if (!start) return;
      const down = point.clientY - start.clientY;
      const aside = Math.abs(point.clientX - start.clientX);
      if (!pulled) {
        if (Math.max(Math.abs(down), aside) < SLOP) return;
        if (down < aside) {
          start = undefined;
          return;
        }
        // As when the browser scrolls by itself: the row below the hand isn't pressed any more.
        node.firstElementChild?.dispatchEvent(new Event('scroll'));
      }
      pulled = Math.max(1, (down - SLOP) / 2);
      setDistance(pulled);
      if (event.cancelable) event.preventDefault();
    }

    function end() {
      if (!start) return;
      start = undefined;
      setDistance(0);
      release(pulled);
    }

    // Letting go of the mouse over a row would press the row.
    function swallowClick(event: Event) {
      if (pulled) event.stopPropagation();
      pulled = 0;
    }

    node.addEventListener('touchstart', event => begin(event.touches[0], event), { signal, passive: true });
    node.addEventListener('touchmove', event => move(event.touches[0], event), { signal, passive: false });
    node.addEventListener('touchend', end, { signal });
    node.addEventListener('touchcancel', end, { signal });
    node.addEventListener('mousedown', event => event.button === 0 && begin(event, event), { signal });
    window.addEventListener('mousemove', event => move(event, event), { signal });
    window.addEventListener('mouseup', end, { signal });
    node.addEventListener('click', swallowClick, { signal, capture: true });
    return () => listening.abort();
  }, []);

  return { frame, distance };
}
