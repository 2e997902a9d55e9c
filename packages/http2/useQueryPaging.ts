import type { PageData, ResponseEnvelope } from '@pelloq/http';
import type { HttpClientRequest } from '@pelloq/http/core';
import { type QueryPagingOptions, usePaging } from '@pelloq/http/usePaging';
import type { AxiosResponse } from 'axios';

/** For other apps, like that of `@pelloq/http`, but `mapPagingResult` and `onSuccess` get the whole answer. */
export function useQueryPaging<Row, Body = ResponseEnvelope<PageData<Row>>>(
  request: HttpClientRequest,
  options: QueryPagingOptions<Row, Body, AxiosResponse<Body>> = {},
) {
  return usePaging(request, options, answer => answer);
}
