import { useWhenShown } from '@pelloq/business/when-shown';
import { type HttpQueryOptions, type HttpQueryResult, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';

/** What a card of the home tab shows: asked for once, and after a failure again when the tab is shown. */
export function useCardQuery<Data>(request: HttpQueryOptions<ResponseEnvelope<Data>>) {
  const query = useHttpQuery(request);
  useWhenShown(() => hasFailed(query) && query.refetch());
  return { data: query.data?.data ?? undefined, loading: query.loading };
}

/** A service that has nothing to show says at least that it succeeded. */
export const hasFailed = <Data>({ data: answer, loading }: HttpQueryResult<ResponseEnvelope<Data>>) =>
  !loading && !answer?.data && !answer?.success;
