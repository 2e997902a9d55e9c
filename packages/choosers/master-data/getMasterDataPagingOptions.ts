import type { QueryPagingOptions, ResponseEnvelope } from '@pelloq/http';

type Page<Row> = { records?: Row[] | null; pageNum: number };

/**
 * Paging options for the organization and project services. They don't return a total, so pages are requested until one
 * is empty or, after the first page, shorter than the page size.
 */
export function getMasterDataPagingOptions<Row>(): QueryPagingOptions<Row, ResponseEnvelope<Page<Row>>> {
  return {
    onRequestInterceptor: (pageNum, pageSize, option) => ({ data: { ...option.data, pageNum, pageSize } }),
    mapPagingResult: ({ data }) => {
      const { records, pageNum = 0 } = data ?? {};
      return { list: records, total: records?.length ? pageNum * records.length + 1 : 0 };
    },
  };
}
