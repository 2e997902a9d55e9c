import type { HttpClientRequest } from './core';
import type { PageData, ResponseEnvelope } from './envelope';
import { type QueryPagingOptions, usePaging } from './usePaging';

/**
 * A paged list. The first page is requested when the screen opens, further ones by `load`. Other apps use the variant in
 * http2.
 */
export function useQueryPaging<Row, Body = ResponseEnvelope<PageData<Row>>>(
  request: HttpClientRequest,
  options: QueryPagingOptions<Row, Body> = {},
) {
  return usePaging(request, options, response => response.data);
}
