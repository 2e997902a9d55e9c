import { useState } from 'react';
import type { HttpClientRequest } from './core';
import { errorBySuccess, type PageData, type ResponseEnvelope } from './envelope';
import { recordPages } from './recordPages';
import type { QueryPagingOptions } from './usePaging';
import { useQueryPaging } from './useQueryPaging';

type Options<Row> = QueryPagingOptions<Row, ResponseEnvelope<PageData<Row>>>;

export type RecordListRequest<Row, Filter> = Pick<HttpClientRequest, 'name' | 'url'> &
  Options<Row> & {
    /** What the list is filtered by at first. */
    filter?: Filter;
    /** Gives the `param` of the body; the filter itself unless given. */
    paramOf?: (filter: Filter) => object;
    /** Stands beside `param` in the body. */
    body?: object;
  };

/** The usual list of a service: it takes a `PageQuery`, answers a `PageData`, and is searched by changing its filter. */
export function useRecordList<Row, Filter extends object = object>({
  name,
  url,
  filter: firstFilter,
  paramOf,
  body,
  ...options
}: RecordListRequest<Row, Filter>) {
  const [filter, setFilter] = useState<Filter>(firstFilter ?? ({} as Filter));
  const param = paramOf?.(filter) ?? filter;
  const pager = useQueryPaging<Row>(
    { name, url, method: 'POST', option: { data: { param, ...body } } },
    { ...recordPages<Row>(), translateRespError: errorBySuccess, ...options },
  );

  /** Asks for the rows of a changed filter; without a change, for the newest rows of the same. */
  function search(changes: Partial<Filter>) {
    const next = { ...filter, ...changes };
    setFilter(next);
    // The list follows another query by itself.
    if (JSON.stringify(next) === JSON.stringify(filter)) pager.refresh();
  }

  return { pager, filter, search };
}
