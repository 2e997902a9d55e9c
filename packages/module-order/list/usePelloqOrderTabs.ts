import { useLastKnown, useSkipFirst } from '@pelloq/hooks';
import { errorBySuccess, type ResponseEnvelope, useFollowWrites, useHttpQuery } from '@pelloq/http';
import { useState } from 'react';
import { AppURL } from '../paths';
import type { StatusCount } from '../records';
import { ALL, statusesOf, withPicker } from './statuses';

const OWN_TABS = 3;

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
  useFollowWrites(() => refetch(), { onFocus: true });

  const counts = statusesOf(useLastKnown(data)?.data?.statusInCount);

  // The tabs stay as they first were, whichever statuses a search finds orders of.
  const [own, setOwn] = useState(counts.slice(0, OWN_TABS));
  if (own.length === 0 && counts.length > 0) setOwn(counts.slice(0, OWN_TABS));

  const total = counts.reduce((sum, { count = 0 }) => sum + count, 0);
  const countOf = (wanted: string) => counts.find(({ value }) => value === wanted)?.count;
  const tabs = own.map(tab => ({ ...tab, count: countOf(tab.value) }));
  return {
    ...withPicker(tabs.length > 0 ? [{ value: ALL, label: '全部', count: total }, ...tabs] : [], counts),
    query: { loading, error, refetch: () => void refetch() },
  };
}
