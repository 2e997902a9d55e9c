/*
 * Loads the categories, then requests the newest news of all of them in parallel and publishes the
 * tabs together. Loaded records are kept in a ref, so a retry after a partial failure requests
 * just what is missing.
 */
import { useStableCallback } from '@pelloq/hooks';
import { useReloadAfterWrites } from '@pelloq/http';
import { useEffect, useRef, useState } from 'react';
import { hasQueryFailed } from '../home-cards/useHomeCardQuery';
import {
  categoryName,
  type DynamicCategory,
  type DynamicRecord,
  prependAllCategory,
  useDynamicCategory,
  useLatestNewsRequest,
} from './dynamics';

export type DynamicTab = {
  /** Category code, or an empty string for all categories. */
  categoryId: string;
  name: string;
  data: (DynamicRecord & { categoryName?: string })[];
};

/** Loads the newest news items of every category. Returns no tabs until every category has loaded. */
export function useDynamicTabs() {
  const { query, dynamicCategorys } = useDynamicCategory();
  const requestNewest = useLatestNewsRequest();
  const [dynamicTabs, setDynamicTabs] = useState<DynamicTab[]>([]);
  const [failed, setFailed] = useState(false);

  // Records by category code. If three of four categories have loaded, the next `load` requests
  // one. Entries stay as long as the component is mounted.
  const newest = useRef(new Map<string, DynamicRecord[]>());

  const load = useStableCallback(async (received: DynamicCategory[]) => {
    const categories = prependAllCategory(received);
    setFailed(false);
    try {
      const tabs = categories.map(async ({ code, name }) => {
        const records = newest.current.get(`${code}`) ?? (await requestNewest(`${code}`));
        newest.current.set(`${code}`, records);
        const data = records.map(record => ({ ...record, categoryName: categoryName(categories, record) }));
        return { categoryId: `${code}`, name, data };
      });
      // One failed request rejects the whole group and leaves the earlier tabs in place. The
      // others carry on and still store their records for the retry.
      setDynamicTabs(await Promise.all(tabs));
    } catch {
      setFailed(true);
    }
  });
  useEffect(() => {
    if (dynamicCategorys) load(dynamicCategorys);
  }, [dynamicCategorys, load]);
  // Does nothing if all went well. If the category request itself failed, refetching it is enough,
  // because the effect above calls `load` when the categories arrive.
  const loadMissing = () => {
    if (failed && dynamicCategorys) load(dynamicCategorys);
    else if (hasQueryFailed(query)) query.refetch();
  };
  useReloadAfterWrites(loadMissing, { onFocus: true });

  // Categories without tabs still count as loading, which covers the time between the two rounds
  // of requests.
  const hasEnded = failed || dynamicTabs.length > 0 || (!query.loading && !dynamicCategorys);
  return { dynamicTabs, loading: !hasEnded };
}
