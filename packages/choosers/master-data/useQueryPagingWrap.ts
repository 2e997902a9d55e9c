import { type HttpClientRequest, type QueryPagingOptions, type ResponseEnvelope, useQueryPaging } from '@pelloq/http';

/** Like `useQueryPaging`, but treats responses with `success: false` as errors and uses their message. */
export function useQueryPagingWrap<Row, Body extends object = ResponseEnvelope>(
  request: HttpClientRequest,
  { mapPagingResult, ...options }: QueryPagingOptions<Row, Body>,
) {
  return useQueryPaging<Row, Body>(request, {
    ...options,
    mapPagingResult:
      mapPagingResult &&
      (body => {
        const failure = getErrorMessage(body);
        if (failure !== undefined) throw new Error(failure);
        return mapPagingResult(body);
      }),
  });
}

/** Response that may report an error. Some services capitalize the field names. */
type ErrorResponse = { success?: unknown; Success?: unknown; message?: string; Message?: string };

function getErrorMessage(body: ErrorResponse | undefined) {
  if (!body) return '';
  const hasFailed = ('success' in body && !body.success) || ('Success' in body && !body.Success);
  return hasFailed ? body.message || body.Message || '' : undefined;
}
