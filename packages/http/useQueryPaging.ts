import type { HttpClientRequest } from './core';
import type { PageData, ResponseEnvelope } from './envelope';
import { type QueryPagingOptions, usePaging } from './usePaging';

/**
 * A list that loads its first page when its screen shows, and further pages when asked to. That of http2 is for other
 * apps.
 */
export function useQueryPaging<Row, Body = ResponseEnvelope<PageData<Row>>>(
  request: HttpClientRequest,
  options: QueryPagingOptions<Row, Body> = {},
) {
  return usePaging(request, options, answer => answer.data);
}
