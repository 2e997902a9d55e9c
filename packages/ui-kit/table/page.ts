export type Pagination = {
  /** Current page, starting at 1. If set, the caller has to change it in `onChange`. */
  current?: number;
  pageSize?: number;
  /** Total number of rows, if the server returns only one page at a time. */
  total?: number;
  onChange?: (page: number, pageSize: number) => void;
};

/**
 * Returns the rows of the current page. `ownPage` is the page number that the table stores itself, for callers that
 * don't set `pagination.current`.
 */
export function getPageData<Row>(rows: readonly Row[], pagination: Pagination | undefined, ownPage: number) {
  if (!pagination) return { rows, current: 1, pageSize: rows.length, pageCount: 1 };

  const pageSize = pagination.pageSize || 10;
  const localPages = Math.max(1, Math.ceil(rows.length / pageSize));
  const pageCount = pagination.total === undefined ? localPages : Math.max(1, Math.ceil(pagination.total / pageSize));
  const current = pagination.current ?? Math.min(ownPage, pageCount);
  const start = (Math.min(current, localPages) - 1) * pageSize;
  return { rows: rows.slice(start, start + pageSize), current, pageSize, pageCount };
}
