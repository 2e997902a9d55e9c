import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';

/** Distance in pixels after which a movement counts as a pull, if it is more vertical than horizontal. */
const SLOP = 8;

type Point = { clientX: number; clientY: number };

/**
 * Detects when the user pulls down a scroll view from its top, by touch or mouse. The scroll view has to be the first
 * child of `frame`. `distance` is half the distance of the finger.
 */
export function usePullDownGesture(enabled: boolean, onRelease: (distance: number) => void) {
  const frame = useRef<View>(null);
  const [distance, setDistance] = useState(0);
  const release = useEffectEvent(onRelease);
  const canPull = useEffectEvent((target: EventTarget | null) => {
    const scroller = (frame.current as unknown as HTMLElement).firstElementChild;
    const isInInput = target instanceof Element && target.closest('input, textarea');
    return enabled && !isInInput && scroller?.scrollTop === 0;
  });

  useEffect(() => {
    const node = frame.current as unknown as HTMLElement;
    const listening = new AbortController();
    const { signal } = listening;
    let start: Point | undefined;
    let pulled = 0;

    function begin(point: Point, event: Event) {
      pulled = 0;
      start = canPull(event.target) ? point : undefined;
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
        // Simulates a scroll event, which cancels the press on the row below the finger.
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

    // Releasing the mouse over a row would press the row.
    function ignoreClickAfterPull(event: Event) {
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
    node.addEventListener('click', ignoreClickAfterPull, { signal, capture: true });
    return () => listening.abort();
  }, []);

  return { frame, distance };
}
