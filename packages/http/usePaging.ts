import { toError, useSkipFirst, useStableCallback } from '@pelloq/hooks';
import type { AxiosResponse } from 'axios';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type HttpClientRequest, useSendRequest } from './core';
import {
  getPagingRequestOptions,
  isNoMore,
  joinPages,
  type PageOptions,
  type PagingState,
  parsePageResponse,
} from './pages';
import { type ReloadOptions, useReloadAfterWrites, useServerWriteCount } from './useReloadAfterWrites';
import { getServerWriteCount } from './writes';

export type QueryPagingOptions<Row, Body, Source = Body> = PageOptions<Row, Body, Source> &
  ReloadOptions & {
    /** Index of the first page, at least 1. */
    pageIndex?: number;
    /** Number of rows per page, at least 20. */
    pageSize?: number;
    /** Whether to load nothing until `refresh` is called or the request's `option` changes. */
    lazy?: boolean;
    onSuccess?: (source: Source, state: PagingState<Row>) => void;
    /** Called with the state from before the request, as is `onComplete`. */
    onError?: (error: Error, state: PagingState<Row>) => void;
    onComplete?: (state: PagingState<Row>) => void;
  };

type Progress = {
  refreshing: boolean;
  isRefreshError: Error | null;
  /** Whether the next page is loading. */
  loading: boolean;
  isLoadError: Error | null;
};

export type QueryPagingResult<Row> = PagingState<Row> &
  Progress & {
    /** Whether any page has been loaded. */
    called: boolean;
    isNoMore: boolean;
    /** React key of the list, which changes with the query. */
    listKey: string;
    /** Whether the rows were loaded with another query, or before the app last changed data on the server. */
    isOutdated: boolean;
    setData: (rows: Row[]) => void;
    /** Reloads the first page. If this fails, the list becomes empty. */
    refresh: () => Promise<void>;
    /** Reloads all loaded pages. The old rows stay visible meanwhile, and also if this fails. */
    reloadAllPages: () => Promise<void>;
    /** Loads the next page, if there is one and nothing else is loading. */
    load: () => Promise<void>;
  };

type State<Row> = PagingState<Row> &
  Progress & {
    /** Query with which the rows were loaded, and the number of writes (changes of data) before that. */
    loadedFor?: { query: string; writes: number };
  };

type LoadOptions<Row> = {
  progress?: Partial<Progress>;
  /** Whether to append the pages to the loaded ones instead of replacing them. */
  isNext?: boolean;
  /** Returns the changes to the state after a failure. */
  onFailure?: (error: Error) => Partial<State<Row>>;
  /**
   * Whether to request one page after the other instead of all at once, so that the user's next requests aren't
   * delayed.
   */
  isBackground?: boolean;
};

const idle = { refreshing: false, loading: false, isLoadError: null };

export function usePaging<Row, Body, Source>(
  request: HttpClientRequest,
  options: QueryPagingOptions<Row, Body, Source>,
  getSource: (response: AxiosResponse<Body>) => Source,
): QueryPagingResult<Row> {
  const firstPage = atLeast(1, options.pageIndex);
  const pageSize = atLeast(20, options.pageSize);
  // The query is compared by content, since most screens create a new `option` on each render.
  const query = JSON.stringify([request.url, request.option, firstPage, pageSize]);
  const writes = useServerWriteCount();
  const exchange = useSendRequest<Body>(request);

  const [state, setState] = useState<State<Row>>({
    data: [],
    pageIndex: firstPage,
    pageSize,
    refreshing: !options.lazy,
    isRefreshError: null,
    loading: false,
    isLoadError: null,
  });
  // The ref always contains the latest state, because `load` can be called twice before the next render.
  const latest = useRef(state);
  const update = (changes: Partial<State<Row>>) => {
    latest.current = { ...latest.current, ...changes };
    setState(latest.current);
  };

  async function loadPage(pageIndex: number) {
    const { resp } = await exchange(getPagingRequestOptions(options, pageIndex, pageSize, request.option));
    return { pageIndex, pageSize, ...parsePageResponse(options, resp, getSource(resp)) };
  }

  const lastLoad = useRef(0);

  /** Loads pages and shows them all at once. Each call cancels the previous one. */
  async function loadPages(
    pageIndexes: number[],
    { progress, isNext = false, onFailure, isBackground = false }: LoadOptions<Row>,
  ) {
    lastLoad.current += 1;
    const load = lastLoad.current;
    const isCancelled = () => load !== lastLoad.current;
    const stateBefore = latest.current;
    const loadedFor = isNext ? stateBefore.loadedFor : { query, writes: getServerWriteCount() };
    update({ refreshing: false, loading: false, ...progress });

    const pages = isBackground
      ? loadOneByOne(pageIndexes, loadPage, isCancelled)
      : Promise.all(pageIndexes.map(loadPage));
    await pages
      .then(loaded => {
        if (isCancelled()) return;
        const pagesToShow = isNext ? [latest.current, ...loaded] : loaded;
        update({ ...idle, ...joinPages(pagesToShow), isRefreshError: null, loadedFor });
        options.onSuccess?.(loaded[loaded.length - 1].source, latest.current);
      })
      .catch(failure => {
        if (isCancelled()) return;
        const error = toError(failure);
        update({ ...idle, ...onFailure?.(error) });
        options.onError?.(error, stateBefore);
      });
    if (!isCancelled()) options.onComplete?.(stateBefore);
  }

  const getLoadedPages = () =>
    Array.from({ length: latest.current.pageIndex - firstPage + 1 }, (_, index) => firstPage + index);

  const refresh = useStableCallback(() =>
    loadPages([firstPage], {
      progress: { refreshing: true },
      onFailure: isRefreshError => ({ isRefreshError, data: [], loadedFor: undefined }),
    }),
  );

  const renew = useStableCallback(async () => {
    if (latest.current.loadedFor?.query !== query) return refresh();
    await loadPages(getLoadedPages(), {
      progress: { refreshing: true },
      onFailure: isRefreshError => ({ isRefreshError }),
    });
  });

  const load = useStableCallback(async () => {
    const { refreshing, loading, loadedFor, pageIndex } = latest.current;
    if (refreshing || loading || !loadedFor || isNoMore(latest.current)) return;
    await loadPages([pageIndex + 1], {
      isNext: true,
      progress: { loading: true },
      onFailure: isLoadError => ({ isLoadError }),
    });
  });

  const loadFirstTime = useEffectEvent(() => {
    if (!options.lazy) refresh();
  });
  useEffect(() => loadFirstTime(), []);
  useSkipFirst(() => void refresh(), [query]);

  const isUpToDate = ({ loadedFor }: State<Row>, writeCount: number) =>
    loadedFor?.query === query && loadedFor.writes === writeCount;
  const isOutdated = state.data.length > 0 && !isUpToDate(state, writes);

  async function reloadAutomatically() {
    const { refreshing, loading } = latest.current;
    if (lastLoad.current === 0) return;
    if (!isUpToDate(latest.current, getServerWriteCount())) await renew();
    // The app hasn't changed any data, so the rows are probably still correct. They are reloaded in the background,
    // without a spinner or an error message.
    else if (!refreshing && !loading) await loadPages(getLoadedPages(), { isBackground: true });
  }
  // Rows that stayed outdated after a failed reload are loaded again when the user comes back.
  useReloadAfterWrites(reloadAutomatically, { onFocus: options.onFocus || (isOutdated && !state.refreshing) });

  const { loadedFor: _, ...shown } = state;
  return {
    ...shown,
    called: state.total != null || state.isLastPage != null,
    isNoMore: isNoMore(state),
    listKey: query,
    isOutdated,
    setData: rows => update({ data: Array.isArray(rows) ? rows : [] }),
    refresh,
    reloadAllPages: renew,
    load,
  };
}

function atLeast(minimum: number, value = minimum) {
  return Number.isInteger(value) ? Math.max(minimum, value) : minimum;
}

async function loadOneByOne<Page>(
  pageIndexes: number[],
  loadPage: (pageIndex: number) => Promise<Page>,
  isCancelled: () => boolean,
) {
  const pages: Page[] = [];
  for (const pageIndex of pageIndexes) {
    if (!isCancelled()) pages.push(await loadPage(pageIndex));
  }
  return pages;
}
