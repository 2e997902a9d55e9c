import { useState } from 'react';
import { AppURL } from '../paths';
import type { Moment } from '../records';
import { useHttpQueryWrap } from '../requests';

export type InstanceHistoryItem = { processInstanceId: string; fromUserName: string; fromDate: Moment };

/** Loads all applications of a business record. Loads them only once, because each application has the same history. */
export function useInstanceHistory(processInstanceId: string) {
  const [initialId] = useState(processInstanceId);
  const { data } = useHttpQueryWrap<InstanceHistoryItem[]>({
    url: AppURL.INSTANCE.HISTORY,
    option: { params: { processInstanceId: initialId } },
  });
  return data?.data ?? [];
}
