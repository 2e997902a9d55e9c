import { useState } from 'react';

/** Milliseconds within which a page that ends once more would do so for ever. */
const soon = 10_000;

/**
 * Short of memory, a phone ends the process of a page in the background, and leaves an empty view. Drawn with another
 * `key`, the view begins anew. Once the page is over, it is for the user to `restart` it.
 */
export function useLife(onOver?: () => void) {
  const [life, setLife] = useState({ key: 0, address: '', isOver: false });
  return {
    ...life,
    end(address = '') {
      const now = Date.now();
      const isOver = now - life.key < soon;
      setLife({ key: now, address, isOver });
      if (isOver) onOver?.();
    },
    restart: () => setLife({ ...life, isOver: false }),
  };
}
