import { useLastDefinedValue, useSkipFirst } from '@pelloq/hooks';
import { getErrorUnlessSuccess, type ResponseEnvelope, useHttpQuery, useReloadAfterWrites } from '@pelloq/http';
import { useState } from 'react';
import { AppURL } from '../paths';
import type { StatusCount } from '../records';
import { ALL, getOrderStatusTabs, parseOrderStatusCounts } from './statuses';

const STATUS_TAB_COUNT = 3;

/**
 * Returns the status tabs with the number of orders that match the keywords. A failed reload keeps the previous counts.
 */
export function usePelloqOrderTabs(keywords: string) {
  const { data, loading, error, refetch } = useHttpQuery<ResponseEnvelope<{ statusInCount?: StatusCount[] }>>({
    name: 'hovane',
    url: AppURL.OPEN.TOTAL_TABS_PELLOQ,
    method: 'POST',
    option: { data: { orderStatusList: [], keywords } },
    translateRespError: getErrorUnlessSuccess,
  });
  useSkipFirst(() => void refetch(), [keywords]);
  useReloadAfterWrites(() => refetch(), { onFocus: true });

  const counts = parseOrderStatusCounts(useLastDefinedValue(data)?.data?.statusInCount);

  // The first response determines which statuses get a tab. After a search, the tabs stay the same and only their
  // counts change.
  const [tabStatuses, setTabStatuses] = useState(counts.slice(0, STATUS_TAB_COUNT));
  if (tabStatuses.length === 0 && counts.length > 0) setTabStatuses(counts.slice(0, STATUS_TAB_COUNT));

  const total = counts.reduce((sum, { count = 0 }) => sum + count, 0);
  const getCount = (wanted: string) => counts.find(({ value }) => value === wanted)?.count;
  const tabs = tabStatuses.map(tab => ({ ...tab, count: getCount(tab.value) }));
  return {
    ...getOrderStatusTabs(tabs.length > 0 ? [{ value: ALL, label: '全部', count: total }, ...tabs] : [], counts),
    query: { loading, error, refetch: () => void refetch() },
  };
}
