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

/**
 * Whether a window that belongs in sight may be there. iOS opens one at a time above another, and silently drops a second
 * one: there they take turns.
 */
export function useTurn(isWanted: boolean) {
  const queue = use(WindowQueueContext);
  const takesTurns = getOS() === 'ios';
  const [isNext, setNext] = useState(!takesTurns);

  useLayoutEffect(() => {
    if (!takesTurns || !isWanted) return;
    const leave = queue.enter(() => setNext(true));
    return () => {
      leave();
      setNext(false);
    };
  }, [queue, takesTurns, isWanted]);

  return isWanted && isNext;
}
