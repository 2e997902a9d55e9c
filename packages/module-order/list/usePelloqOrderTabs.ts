import type { Status } from '@pelloq/business/status-tabs';
import { errorBySuccess, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { useSkipFirst } from '@pelloq/ui-kit/state';
import { useState } from 'react';
import { AppURL } from '../paths';
import type { StatusCount } from '../records';
import { ALL, toStatus } from './orderTabs';

/** The statuses with the number of orders that mention the keywords. A failed recount leaves them as they were. */
export function usePelloqOrderTabs(keywords: string) {
  const { data, loading, error, refetch } = useHttpQuery<ResponseEnvelope<{ statusInCount?: StatusCount[] }>>({
    name: 'hovane',
    url: AppURL.OPEN.TOTAL_TABS_PELLOQ,
    method: 'POST',
    option: { data: { orderStatusList: [], keywords } },
    translateRespError: errorBySuccess,
  });
  useSkipFirst(() => void refetch(), [keywords]);

  const [latest, setLatest] = useState(data);
  if (data && data !== latest) setLatest(data);
  const counts = latest?.data?.statusInCount?.map(toStatus) ?? [];

  // The tabs stay as they first were, whichever statuses a search finds orders of.
  const [first, setFirst] = useState(counts);
  if (first.length === 0 && counts.length > 0) setFirst(counts);

  return { statuses: withAll(first, counts), query: { loading, error, refetch: () => void refetch() } };
}

function withAll(first: Status[], counts: Status[]): Status[] {
  if (first.length === 0) return [];
  const total = counts.reduce((sum, { count = 0 }) => sum + count, 0);
  const known = first.map(({ value, label }) => ({
    value,
    label,
    count: counts.find(status => status.value === value)?.count,
  }));
  return [{ value: ALL, label: '全部', count: total }, ...known];
}
