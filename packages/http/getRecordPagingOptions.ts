import type { PageData, ResponseEnvelope } from './envelope';
import type { QueryPagingOptions } from './usePaging';

/** Fields that the bid and evaluation services use instead of `records` and `totalCount`. */
type AlternativeNames<Row> = { list?: Row[]; totalNum?: number };

/**
 * Returns the paging options for services that take a `PageQuery` and return a `PageData`. Other fields of the request
 * body, such as `param`, come from the request's `option.data`.
 */
export function getRecordPagingOptions<Row>(): QueryPagingOptions<Row, ResponseEnvelope<PageData<Row>>> {
  return {
    onRequestInterceptor: (pageNum, pageSize, option) => ({ data: { ...option.data, pageNum, pageSize } }),
    mapPagingResult({ data }) {
      const page: Partial<PageData<Row>> & AlternativeNames<Row> = data ?? {};
      return { list: page.records ?? page.list, total: page.totalCount ?? page.totalNum };
    },
  };
}
