import { getOS } from '@pelloq/platform/system';
import { useEffect, useState } from 'react';
import { useLongWait } from '../loading';

type Refreshed = {
  refreshing: boolean;
  onRefresh?: () => unknown;
  /** Whether there is nothing to read yet. */
  isEmpty?: boolean;
};

/**
 * Gives a `RefreshControl` its properties. A pull shows its sign at once. What loads anew by itself doesn't draw the eye,
 * and on an iPhone shows none at all: that moves what one reads for a sign that nobody has pulled for, and not back.
 */
export function useRefreshSign({ refreshing, onRefresh, isEmpty = false }: Refreshed) {
  const [isPulled, setPulled] = useState(false);
  useEffect(() => {
    if (refreshing) return () => setPulled(false);
  }, [refreshing]);
  const isLong = useLongWait(refreshing && (isEmpty || getOS() !== 'ios'));

  return {
    refreshing: isLong || (refreshing && isPulled),
    onRefresh() {
      setPulled(true);
      onRefresh?.();
    },
  };
}
