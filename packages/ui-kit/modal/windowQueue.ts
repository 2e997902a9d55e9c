import { getOS } from '@pelloq/platform/system';
import { createContext, use, useLayoutEffect, useState } from 'react';

/** The windows that one window, or the app's root, wants to open. */
export function createWindowQueue() {
  let waiting: (() => void)[] = [];

  return {
    /** Calls back once all earlier ones have left; returns how to leave. */
    enter(show: () => void) {
      waiting.push(show);
      if (waiting[0] === show) show();
      return () => {
        const wasShown = waiting[0] === show;
        waiting = waiting.filter(each => each !== show);
        if (wasShown) waiting[0]?.();
      };
    },
  };
}

export const WindowQueueContext = createContext(createWindowQueue());

/** iOS opens one window at a time above another, and silently drops a second one: there they take turns. */
export function useTurn() {
  const queue = use(WindowQueueContext);
  const takesTurns = getOS() === 'ios';
  const [isNext, setNext] = useState(!takesTurns);

  useLayoutEffect(() => (takesTurns ? queue.enter(() => setNext(true)) : undefined), [queue, takesTurns]);

  return isNext;
}
