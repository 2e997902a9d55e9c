import { useState } from 'react';

/**
 * Keeps which application of a business record is displayed. Starts with the given one, and returns to it when the
 * given one changes.
 */
export function useShownInstance(initialId: string) {
  const [selected, setSelected] = useState({ from: initialId, id: initialId });
  return {
    shownId: selected.from === initialId ? selected.id : initialId,
    show: (id: string) => setSelected({ from: initialId, id }),
  };
}
