import { useState } from 'react';

/** A page that crashes again within this time (ms) isn't restarted automatically, since it would keep crashing. */
const crashLoopTime = 10_000;

/**
 * Restarts a web view after the phone has ended its process, for example to free memory. The view must be rendered with
 * the new `key`, otherwise it stays blank. After repeated crashes, `isOver` is true, and the page is only shown again
 * after a call of `restart`.
 */
export function useWebViewRestart(onOver?: () => void) {
  const [life, setLife] = useState({ key: 0, address: '', isOver: false });
  return {
    ...life,
    end(address = '') {
      const now = Date.now();
      const isOver = now - life.key < crashLoopTime;
      setLife({ key: now, address, isOver });
      if (isOver) onOver?.();
    },
    restart: () => setLife({ ...life, isOver: false }),
  };
}
