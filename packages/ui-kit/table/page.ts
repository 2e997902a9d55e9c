export type Pagination = {
  /** From 1. With it the owner turns the pages, in answer to `onChange`. */
  current?: number;
  pageSize?: number;
  /** How many rows there are in all, where a server hands out one page at a time. */
  total?: number;
  onChange?: (page: number, pageSize: number) => void;
};

/** The rows of the page that is shown. `ownPage` is the table's own count, for an owner that keeps none. */
export function getPageData<Row>(rows: readonly Row[], pagination: Pagination | undefined, ownPage: number) {
  if (!pagination) return { rows, current: 1, pageSize: rows.length, pageCount: 1 };

  const pageSize = pagination.pageSize || 10;
  const localPages = Math.max(1, Math.ceil(rows.length / pageSize));
  const pageCount = pagination.total === undefined ? localPages : Math.max(1, Math.ceil(pagination.total / pageSize));
  const current = pagination.current ?? Math.min(ownPage, pageCount);
  const start = (Math.min(current, localPages) - 1) * pageSize;
  return { rows: rows.slice(start, start + pageSize), current, pageSize, pageCount };
}
