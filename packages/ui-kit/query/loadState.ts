/**
 * Maps the progress of a paged list to one footer state; the first match wins, so a retry shows as
 * loading even while the old error is still set.
 */
export enum LoadState {
  default = 0,
  loading = 1,
  noMore = 2,
  failed = 3,
}

/** State shown by the footer of a paged list. */
export enum LoadMoreState {
  IDLE = 0,
  ING = 1,
  END = 2,
  FAIL = 3,
  COMPLETE = 4,
}

type Progress = {
  data?: readonly unknown[] | null;
  loading?: boolean;
  isNoMore?: boolean;
  isLoadError?: Error | null;
};

export function getLoadMoreState({ data, loading, isNoMore, isLoadError }: Progress): LoadMoreState {
  const hasRows = !!data?.length;
  if (loading) return LoadMoreState.ING;
  // An empty list never counts as ended; without an error it becomes IDLE.
  if (isNoMore && hasRows) return LoadMoreState.END;
  if (isLoadError !== null) return LoadMoreState.FAIL;
  return hasRows ? LoadMoreState.COMPLETE : LoadMoreState.IDLE;
}
