import {
  getExplicitError,
  type HttpQueryOptions,
  type HttpQueryResult,
  type ResponseEnvelope,
  useHttpQuery,
  useReloadAfterWrites,
} from '@pelloq/http';

/** Loads the data of a card on the home tab. After a failure, loads it again when the user returns to the tab. */
export function useHomeCardQuery<Data>(request: HttpQueryOptions<ResponseEnvelope<Data>>) {
  const query = useHttpQuery(request);
  useReloadAfterWrites(() => hasQueryFailed(query) && query.refetch(), { onFocus: true });
  return { data: query.data?.data ?? undefined, loading: query.loading };
}

/** Whether a request has failed. A successful response may contain no data. */
export const hasQueryFailed = <Data>({ data: body, loading }: HttpQueryResult<ResponseEnvelope<Data>>) =>
  !loading && !body?.data && (!body || getExplicitError({ data: body }) !== undefined);
