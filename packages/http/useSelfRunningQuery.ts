import { useQueryState, useStable } from '@pelloq/hooks';
import { useEffect, useEffectEvent } from 'react';
import type { HttpCallOptions } from './core/request';

export type SelfRunningOptions<Data> = {
  /** Whether to wait for the first `refetch`. */
  lazy?: boolean;
  /** Called after each change of the state, the first drawing included. */
  onCompleted?: (error: Error | null, data: Data | undefined) => void;
};

export function useSelfRunningQuery<Data>(
  request: (options?: HttpCallOptions) => Promise<Data>,
  { lazy = false, onCompleted }: SelfRunningOptions<Data>,
) {
  const { state, run } = useQueryState<Data>(!lazy);

  /** Never rejects: the failure is in the state. */
  const refetch = useStable(async (options?: HttpCallOptions) => {
    await run(() => request(options)).catch(() => undefined);
  });

  const completed = useEffectEvent(({ error, data }: typeof state) => onCompleted?.(error, data));
  useEffect(() => void completed(state), [state]);

  const start = useEffectEvent(() => {
    if (!lazy) refetch();
  });
  useEffect(() => start(), []);

  return { ...state, refetch };
}
