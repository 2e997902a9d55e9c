import { useStable } from '@pelloq/hooks';
import { useFollowWrites } from '@pelloq/http';
import { useEffect, useRef, useState } from 'react';
import { hasFailed } from '../home-cards/cardQuery';
import {
  categoryName,
  type DynamicCategory,
  type DynamicRecord,
  useDynamicCategory,
  useNewestDynamics,
  withEverything,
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
  const requestNewest = useNewestDynamics();
  const [dynamicTabs, setDynamicTabs] = useState<DynamicTab[]>([]);
  const [failed, setFailed] = useState(false);

  const newest = useRef(new Map<string, DynamicRecord[]>());

  const load = useStable(async (received: DynamicCategory[]) => {
    const categories = withEverything(received);
    setFailed(false);
    try {
      const tabs = categories.map(async ({ code, name }) => {
        const records = newest.current.get(`${code}`) ?? (await requestNewest(`${code}`));
        newest.current.set(`${code}`, records);
        const data = records.map(record => ({ ...record, categoryName: categoryName(categories, record) }));
        return { categoryId: `${code}`, name, data };
      });
      setDynamicTabs(await Promise.all(tabs));
    } catch {
      setFailed(true);
    }
  });
  useEffect(() => {
    if (dynamicCategorys) load(dynamicCategorys);
  }, [dynamicCategorys, load]);
  const loadMissing = () => {
    if (failed && dynamicCategorys) load(dynamicCategorys);
    else if (hasFailed(query)) query.refetch();
  };
  useFollowWrites(loadMissing, { onFocus: true });

  const hasEnded = failed || dynamicTabs.length > 0 || (!query.loading && !dynamicCategorys);
  return { dynamicTabs, loading: !hasEnded };
}
