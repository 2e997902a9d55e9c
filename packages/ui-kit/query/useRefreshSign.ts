import { getOS } from '@pelloq/platform/system';
import { useEffect, useState } from 'react';
import { useLongWait } from '../loading';

type Refreshed = {
  refreshing: boolean;
  onRefresh?: () => unknown;
  /** Whether the list has no rows yet. */
  isEmpty?: boolean;
};

/**
 * Returns the props of a `RefreshControl`. After a pull, the indicator is shown immediately. An automatic refresh only
 * shows it after a delay. On iOS it doesn't show it at all unless the list is empty, because the indicator would push
 * down the rows that the user is reading.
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
