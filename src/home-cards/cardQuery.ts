import {
  errorByRefusal,
  type HttpQueryOptions,
  type HttpQueryResult,
  type ResponseEnvelope,
  useFollowWrites,
  useHttpQuery,
} from '@pelloq/http';

/** What a card of the home tab shows: asked for once, and after a failure again when the user comes back to it. */
export function useCardQuery<Data>(request: HttpQueryOptions<ResponseEnvelope<Data>>) {
  const query = useHttpQuery(request);
  useFollowWrites(() => hasFailed(query) && query.refetch(), { onFocus: true });
  return { data: query.data?.data ?? undefined, loading: query.loading };
}

/** An answer without data has nothing to show, unless it refuses. */
export const hasFailed = <Data>({ data: answer, loading }: HttpQueryResult<ResponseEnvelope<Data>>) =>
  !loading && !answer?.data && (!answer || errorByRefusal({ data: answer }) !== undefined);
