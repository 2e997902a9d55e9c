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
      const { records, pageNum = 0 } = data ?? {};
      return { list: records, total: records?.length ? pageNum * records.length + 1 : 0 };
    },
  };
}
