import type { QueryPagingOptions, ResponseEnvelope } from '@pelloq/http';

type Page<Row> = { records?: Row[] | null; pageNum: number };

/**
 * Paging of the organisation and project services, which don't tell their totals: there is another page until one
 * comes back empty, or after the first one short.
 */
export function masterDataPages<Row>(): QueryPagingOptions<Row, ResponseEnvelope<Page<Row>>> {
  return {
    onRequestInterceptor: (pageNum, pageSize, option) => ({ data: { ...option.data, pageNum, pageSize } }),
    mapPagingResult: ({ data }) => {
      const list = data?.records ?? [];
      return { list, total: data && list.length > 0 ? data.pageNum * list.length + 1 : 0 };
    },
  };
}
