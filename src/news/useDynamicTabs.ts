import { useEffect, useEffectEvent, useState } from 'react';
import {
  categoryName,
  type DynamicCategory,
  type DynamicRecord,
  useDynamicCategory,
  useNewestDynamics,
  withEverything,
} from './dynamics';

export type DynamicTab = {
  /** Code of the category, empty for all of them. */
  categoryId: string;
  name: string;
  data: (DynamicRecord & { categoryName?: string })[];
};

/** The newest news of every category: either of all, or none. */
export function useDynamicTabs() {
  const { query, dynamicCategorys } = useDynamicCategory();
  const requestNewest = useNewestDynamics();
  const [dynamicTabs, setDynamicTabs] = useState<DynamicTab[]>([]);
  const [failed, setFailed] = useState(false);

  const load = useEffectEvent(async (received: DynamicCategory[]) => {
    const categories = withEverything(received);
    try {
      const tabs = categories.map(async ({ code, name }) => {
        const records = await requestNewest(`${code}`);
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
  }, [dynamicCategorys]);

  const hasEnded = failed || dynamicTabs.length > 0 || (!query.loading && !dynamicCategorys);
  return { dynamicTabs, loading: !hasEnded };
}
