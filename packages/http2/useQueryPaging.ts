import type { PageData, ResponseEnvelope } from '@pelloq/http';
import type { HttpClientRequest } from '@pelloq/http/core';
import { type QueryPagingOptions, usePaging } from '@pelloq/http/usePaging';
import type { AxiosResponse } from 'axios';

/** Like `useQueryPaging` of `@pelloq/http`, but `mapPagingResult` and `onSuccess` receive the whole Axios response. */
export function useQueryPaging<Row, Body = ResponseEnvelope<PageData<Row>>>(
  request: HttpClientRequest,
  options: QueryPagingOptions<Row, Body, AxiosResponse<Body>> = {},
) {
  return usePaging(request, options, response => response);
}
