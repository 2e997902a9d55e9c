import type { AxiosResponse } from 'axios';
import type { HttpCallOptions, RequestDefaults } from './core';

/** One page of a response. Services omit empty fields: a missing `list` has no rows, a missing `total` is 0. */
export type PagingResult<Row> = { list?: Row[] | null; total?: number | string | null; isLastPage?: boolean | null };

export type PagingState<Row> = {
  /** Rows of all pages loaded so far. */
  data: Row[];
  /** Index of the last page loaded. */
  pageIndex: number;
  pageSize: number;
  total?: number | null;
  isLastPage?: boolean | null;
};

/** `Source` is the part of a response that the callbacks receive: its body, or the whole response. */
export type PageOptions<Row, Body, Source> = {
  /** Returns the call options for one page. The default is the query { pageIndex, pageSize }. */
  onRequestInterceptor?: (pageIndex: number, pageSize: number, option: RequestDefaults) => HttpCallOptions;
  /** Returns the page that a response contains. By default, the whole response body is the page. */
  mapPagingResult?: (source: Source) => PagingResult<Row>;
  /** Converts each row once after it has loaded. */
  mapRow?: (row: Row) => Row;
  /** Returns an error if the response reports a failure. */
  translateRespError?: (response: AxiosResponse<Body>) => Error | undefined;
};

/** Returns the call options that request one page. */
export function getPagingRequestOptions<Row, Body, Source>(
  { onRequestInterceptor }: PageOptions<Row, Body, Source>,
  pageIndex: number,
  pageSize: number,
  option: RequestDefaults = {},
): HttpCallOptions {
  return onRequestInterceptor?.(pageIndex, pageSize, option) ?? { params: { pageIndex, pageSize } };
}

/** Returns the page that a response contains. Throws an error if the response reports a failure. */
export function parsePageResponse<Row, Body, Source>(
  { translateRespError, mapPagingResult, mapRow = row => row }: PageOptions<Row, Body, Source>,
  response: AxiosResponse<Body>,
  source: Source,
) {
  const error = translateRespError?.(response);
  if (error) throw error;
  const { list, total, isLastPage } = mapPagingResult?.(source) ?? (response.data as PagingResult<Row>);
  const data = Array.isArray(list) ? list.map(row => mapRow(row)) : [];
  // An empty page is the last one, even if the service's total is higher than the number of rows.
  return { source, data, total: Number(total) || 0, isLastPage: isLastPage ?? (data.length === 0 ? true : undefined) };
}

/** Joins consecutive pages into one list. */
export function joinPages<Row>(pages: PagingState<Row>[]): PagingState<Row> {
  const { pageIndex, pageSize, isLastPage, total } = pages[pages.length - 1];
  // Some services return no total with an empty page, so the total of the last page with rows is used.
  const lastWithRows = pages.filter(page => page.data.length > 0).at(-1);
  return {
    data: pages.flatMap(page => page.data),
    pageIndex,
    pageSize,
    total: lastWithRows ? lastWithRows.total : total,
    isLastPage,
  };
}

/** Whether all rows have been loaded. */
export function isNoMore<Row>({ data, total, isLastPage }: PagingState<Row>) {
  if (isLastPage != null) return isLastPage;
  return total == null || (total >= 0 && data.length >= total);
}
