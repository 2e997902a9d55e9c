import { useState } from 'react';
import { AppURL } from '../paths';
import type { Moment } from '../records';
import { useHttpQueryWrap } from '../requests';

export type InstanceHistoryItem = { processInstanceId: string; fromUserName: string; fromDate: Moment };

/** All applications for the same business record; asked for once, since each of them has the same history. */
export function useInstanceHistory(processInstanceId: string) {
  const [first] = useState(processInstanceId);
  const { data } = useHttpQueryWrap<InstanceHistoryItem[]>({
    url: AppURL.INSTANCE.HISTORY,
    option: { params: { processInstanceId: first } },
  });
  return data?.data ?? [];
}
