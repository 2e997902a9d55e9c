import { type HttpClientRequest, type QueryPagingOptions, type ResponseEnvelope, useQueryPaging } from '@pelloq/http';

/** A paged list that fails, with the service's message, when an answer tells of a failure. */
export function useQueryPagingWrap<Row, Body extends object = ResponseEnvelope>(
  request: HttpClientRequest,
  { mapPagingResult, ...options }: QueryPagingOptions<Row, Body>,
) {
  return useQueryPaging<Row, Body>(request, {
    ...options,
    mapPagingResult:
      mapPagingResult &&
      (body => {
        const failure = refusal(body);
        if (failure !== undefined) throw new Error(failure);
        return mapPagingResult(body);
      }),
  });
}

/** Some services write the names of their answers with a capital. */
type Refusal = { success?: unknown; Success?: unknown; message?: string; Message?: string };

function refusal(body: Refusal | undefined) {
  if (!body) return '';
  const refused = ('success' in body && !body.success) || ('Success' in body && !body.Success);
  return refused ? body.message || body.Message || '' : undefined;
}
