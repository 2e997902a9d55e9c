import type { HttpClientRequest } from './core';
import type { PageData, ResponseEnvelope } from './envelope';
import { type QueryPagingOptions, usePaging } from './usePaging';

/**
 * Loads a list page by page: the first page when the screen opens, and the next one each time `load` is called. Other
 * apps use the hook of the same name in `http2`.
 */
export function useQueryPaging<Row, Body = ResponseEnvelope<PageData<Row>>>(
  request: HttpClientRequest,
  options: QueryPagingOptions<Row, Body> = {},
) {
  return usePaging(request, options, response => response.data);
}
