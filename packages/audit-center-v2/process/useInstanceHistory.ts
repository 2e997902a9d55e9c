import { useState } from 'react';
import { AppURL } from '../paths';
import type { Moment } from '../records';
import { useHttpQueryWrap } from '../requests';

export type InstanceHistoryItem = { processInstanceId: string; fromUserName: string; fromDate: Moment };

/**
 * Loads all approvals of a business record, which has several if it was submitted repeatedly. Doesn't reload them when
 * another of these approvals is displayed, because the result would be the same.
 */
export function useInstanceHistory(processInstanceId: string) {
  const [initialId] = useState(processInstanceId);
  const { data } = useHttpQueryWrap<InstanceHistoryItem[]>({
    url: AppURL.INSTANCE.HISTORY,
    option: { params: { processInstanceId: initialId } },
  });
  return data?.data ?? [];
}
