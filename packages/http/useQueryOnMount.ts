import { useRequestState, useStableCallback } from '@pelloq/hooks';
import { useEffect, useEffectEvent } from 'react';
import type { HttpCallOptions } from './core/request';

export type QueryOnMountOptions<Data> = {
  /** Whether to send nothing until `refetch` is called. */
  lazy?: boolean;
  /** Called after the first render and after each change of the state. */
  onCompleted?: (error: Error | null, data: Data | undefined) => void;
};

/** Sends a request on mount. `refetch` sends it again. */
export function useQueryOnMount<Data>(
  request: (options?: HttpCallOptions) => Promise<Data>,
  { lazy = false, onCompleted }: QueryOnMountOptions<Data>,
) {
  const { state, run } = useRequestState<Data>(!lazy);

  /** Doesn't reject after a failure, because the returned state contains the error. */
  const refetch = useStableCallback(async (options?: HttpCallOptions) => {
    await run(() => request(options)).catch(() => undefined);
  });

  const reportState = useEffectEvent(({ error, data }: typeof state) => onCompleted?.(error, data));
  useEffect(() => void reportState(state), [state]);

  const start = useEffectEvent(() => {
    if (!lazy) refetch();
  });
  useEffect(() => start(), []);

  return { ...state, refetch };
}
