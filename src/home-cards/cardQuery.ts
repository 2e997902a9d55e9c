import { type HttpQueryOptions, type HttpQueryResult, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** What a card of the home tab shows: asked for once, and after a failure again when the tab is shown. */
export function useCardQuery<Data>(request: HttpQueryOptions<ResponseEnvelope<Data>>) {
  const query = useHttpQuery(request);
  useRetryWhenShown(hasFailed(query), query.refetch);
  return { data: query.data?.data ?? undefined, loading: query.loading };
}

/** A service that has nothing to show says at least that it succeeded. */
export const hasFailed = <Data>({ data: answer, loading }: HttpQueryResult<ResponseEnvelope<Data>>) =>
  !loading && !answer?.data && !answer?.success;

export function useRetryWhenShown(failed: boolean, retry: () => unknown) {
  const isFocused = useIsFocused();
  const retryFailed = useEffectEvent(() => failed && retry());
  useEffect(() => {
    if (isFocused) retryFailed();
  }, [isFocused]);
}
