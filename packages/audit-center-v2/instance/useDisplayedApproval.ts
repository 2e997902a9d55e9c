import { useState } from 'react';

/**
 * Stores which approval of a business record is displayed. A record that was submitted several times has several
 * approvals. The one with `initialId` is displayed first, and again when `initialId` changes.
 */
export function useDisplayedApproval(initialId: string) {
  const [selected, setSelected] = useState({ from: initialId, id: initialId });
  return {
    shownId: selected.from === initialId ? selected.id : initialId,
    show: (id: string) => setSelected({ from: initialId, id }),
  };
}
