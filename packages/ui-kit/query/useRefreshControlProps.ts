import { getOS } from '@pelloq/platform/system';
import { useEffect, useState } from 'react';
import { useDelayedSpinner } from '../loading';

type Refreshed = {
  refreshing: boolean;
  onRefresh?: () => unknown;
  /** Whether the list has no rows yet. */
  isEmpty?: boolean;
};

/**
 * Returns the props of a `RefreshControl`. Its indicator appears immediately after a pull, but with a delay during an
 * automatic refresh. On iOS, an automatic refresh only shows the indicator in an empty list, because it would push down
 * the rows that the user is reading.
 */
export function useRefreshControlProps({ refreshing, onRefresh, isEmpty = false }: Refreshed) {
  const [isPulled, setPulled] = useState(false);
  useEffect(() => {
    if (refreshing) return () => setPulled(false);
  }, [refreshing]);
  const isLong = useDelayedSpinner(refreshing && (isEmpty || getOS() !== 'ios'));

  return {
    refreshing: isLong || (refreshing && isPulled),
    onRefresh() {
      setPulled(true);
      onRefresh?.();
    },
  };
}
