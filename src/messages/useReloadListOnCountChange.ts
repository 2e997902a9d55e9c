import type { QueryPagingResult } from '@pelloq/http';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList } from 'react-native';

/**
 * Scrolls a list to its top and reloads it when `counts` changes. The old rows stay visible until the new ones have
 * loaded. Pass undefined while the list is hidden, so that it catches up when it is shown again. Returns the ref for
 * the list.
 */
export function useReloadListOnCountChange<Row>(
  { refreshing, refresh }: QueryPagingResult<Row>,
  counts: object | undefined,
) {
  const list = useRef<FlatList<Row>>(null);
  const lastCounts = useRef(counts);

  const restart = useEffectEvent(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    // A reload that is already in progress will return current data.
    if (!refreshing) refresh();
  });
  useEffect(() => {
    if (!counts || counts === lastCounts.current) return;
    if (lastCounts.current) restart();
    lastCounts.current = counts;
  }, [counts]);

  return list;
}
