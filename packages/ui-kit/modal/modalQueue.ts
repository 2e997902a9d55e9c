import { getOS } from '@pelloq/platform/system';
import { createContext, use, useLayoutEffect, useState } from 'react';

/** Creates a queue of modals that are waiting to open above the same modal or the app's root. */
export function createModalQueue() {
  let waiting: (() => void)[] = [];

  return {
    /**
     * Adds a modal. Calls `show` once all earlier ones have left the queue. Returns a function that leaves the queue.
     */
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

export const ModalQueueContext = createContext(createModalQueue());

/**
 * Returns whether a modal may open now. iOS opens only one modal at a time above another and silently ignores a second
 * one, so modals have to wait for their turn there.
 */
export function useCanModalOpen(isWanted: boolean) {
  const queue = use(ModalQueueContext);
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
