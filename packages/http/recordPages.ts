import type { PageData, ResponseEnvelope } from './envelope';
import type { QueryPagingOptions } from './usePaging';

/** The bid and evaluation services give the page's fields these names. */
type NamedOtherwise<Row> = { list?: Row[]; totalNum?: number };

/**
 * Paging options for services that take a `PageQuery` and answer a `PageData`. The rest of the body, such as `param`,
 * comes from the request's `option.data`.
 */
export function recordPages<Row>(): QueryPagingOptions<Row, ResponseEnvelope<PageData<Row>>> {
  return {
    onRequestInterceptor: (pageNum, pageSize, option) => ({ data: { ...option.data, pageNum, pageSize } }),
    mapPagingResult({ data }) {
      const page: Partial<PageData<Row>> & NamedOtherwise<Row> = data ?? {};
      return { list: page.records ?? page.list, total: page.totalCount ?? page.totalNum };
    },
  };
}
