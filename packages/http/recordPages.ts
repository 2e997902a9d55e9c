import type { PageData, ResponseEnvelope } from './envelope';
import type { QueryPagingOptions } from './usePaging';

/** The bid and evaluation services give the page's fields these names. */
type NamedOtherwise<Row> = { list?: Row[]; totalNum?: number };

/**
 * Paging options for services that take a `PageQuery` and answer a `PageData`. The rest of the body, such as `param`,
 * comes from the request's `option.data`. An answer without a list is a failure.
 */
export function recordPages<Row>(): QueryPagingOptions<Row, ResponseEnvelope<PageData<Row>>> {
  return {
    onRequestInterceptor: (pageNum, pageSize, option) => ({ data: { ...option.data, pageNum, pageSize } }),
    mapPagingResult({ data }) {
      const page: Partial<PageData<Row>> & NamedOtherwise<Row> = data ?? {};
      const list = page.records ?? page.list;
      const total = page.totalCount ?? page.totalNum;
      // Empty lists are often left out, but then the answer counts nothing.
      if (!list && total !== 0) throw new Error('');
      return { list, total: total ?? 0 };
    },
  };
}
