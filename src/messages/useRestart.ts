import type { QueryPagingResult } from '@pelloq/http';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList } from 'react-native';

/**
 * Takes a list back to its top and loads it anew with each newer `counts`; the old rows stay until the new ones come.
 * A hidden list is given none and catches up when it shows. Gives the reference for the list.
 */
export function useRestart<Row>({ refreshing, refresh }: QueryPagingResult<Row>, counts: object | undefined) {
  const list = useRef<FlatList<Row>>(null);
  const known = useRef(counts);

  const restart = useEffectEvent(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    // What is still on its way is new enough.
    if (!refreshing) refresh();
  });
  useEffect(() => {
    if (!counts || counts === known.current) return;
    if (known.current) restart();
    known.current = counts;
  }, [counts]);

  return list;
}
