import type { QueryPagingOptions } from './core';
import type { PageData, ResponseEnvelope } from './envelope';

/**
 * Paging options for services that take a `PageQuery` and answer a `PageData`. The rest of the body, such as `param`,
 * comes from the request's `option.data`.
 */
export function recordPages<Row>(): QueryPagingOptions<Row, ResponseEnvelope<PageData<Row>>> {
  return {
    onRequestInterceptor: (pageNum, pageSize, option) => ({ data: { ...option.data, pageNum, pageSize } }),
    mapPagingResult: body => ({ list: body.data?.records, total: body.data?.totalCount ?? 0 }),
  };
}
