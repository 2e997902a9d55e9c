import {
  errorByRefusal,
  type HttpQueryOptions,
  type HttpQueryResult,
  type ResponseEnvelope,
  useHttpQuery,
} from '@pelloq/http';
import { useWhenShown } from '@pelloq/records/when-shown';

/** What a card of the home tab shows: asked for once, and after a failure again when the tab is shown. */
export function useCardQuery<Data>(request: HttpQueryOptions<ResponseEnvelope<Data>>) {
  const query = useHttpQuery(request);
  useWhenShown(() => hasFailed(query) && query.refetch());
  return { data: query.data?.data ?? undefined, loading: query.loading };
}

/** An answer without data has nothing to show, unless it refuses. */
export const hasFailed = <Data>({ data: answer, loading }: HttpQueryResult<ResponseEnvelope<Data>>) =>
  !loading && !answer?.data && (!answer || errorByRefusal({ data: answer }) !== undefined);
