import { useState } from 'react';
import type { HttpClientRequest } from './core';
import { getErrorUnlessSuccess, type PageData, type ResponseEnvelope } from './envelope';
import { getRecordPagingOptions } from './getRecordPagingOptions';
import type { QueryPagingOptions } from './usePaging';
import { useQueryPaging } from './useQueryPaging';

type Options<Row> = QueryPagingOptions<Row, ResponseEnvelope<PageData<Row>>>;

export type RecordListRequest<Row, Filter> = Pick<HttpClientRequest, 'name' | 'url'> &
  Options<Row> & {
    /** Initial filter. */
    filter?: Filter;
    /** Converts the filter to the `param` of the request body. By default, the filter is sent as it is. */
    getParam?: (filter: Filter) => object;
    /** Other fields of the request body besides `param`. */
    body?: object;
  };

/** Loads a filtered list page by page from a service that takes a `PageQuery` and returns a `PageData`. */
export function useRecordList<Row, Filter extends object = object>({
  name,
  url,
  filter: initialFilter,
  getParam: paramOf,
  body,
  ...options
}: RecordListRequest<Row, Filter>) {
  const [filter, setFilter] = useState<Filter>(initialFilter ?? ({} as Filter));
  const param = paramOf?.(filter) ?? filter;
  const pager = useQueryPaging<Row>(
    { name, url, method: 'POST', option: { data: { param, ...body } } },
    { ...getRecordPagingOptions<Row>(), translateRespError: getErrorUnlessSuccess, ...options },
  );

  /** Changes the filter and loads the matching rows. If nothing changes, the list is reloaded. */
  function search(changes: Partial<Filter>) {
    const next = { ...filter, ...changes };
    setFilter(next);
    // A changed filter reloads the list automatically, so only an unchanged one needs this.
    if (JSON.stringify(next) === JSON.stringify(filter)) pager.refresh();
  }

  return { pager, filter, search };
}
