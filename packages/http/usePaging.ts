import { toError, useStable } from '@pelloq/hooks';
import type { AxiosResponse } from 'axios';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useExchange } from './core';
import type { HttpCallOptions, HttpClientRequest, RequestDefaults } from './core/request';
import { type FollowOptions, useFollowWrites, useWriteCount } from './useFollowWrites';
import { countWrites } from './writes';

/** What an answer tells of its page. Services leave out what is empty: no list has no rows, and no total is 0. */
export type PagingResult<Row> = { list?: Row[] | null; total?: number | string | null; isLastPage?: boolean | null };

export type PagingState<Row> = {
  /** Rows of all pages so far. */
  data: Row[];
  /** The page loaded last. */
  pageIndex: number;
  pageSize: number;
  total?: number | null;
  isLastPage?: boolean | null;
};

type Progress = {
  refreshing: boolean;
  isRefreshError: Error | null;
  /** A further page is under way. */
  loading: boolean;
  isLoadError: Error | null;
};

/** `Source` is what is handed on of an answer: its body, or the whole of it. */
export type QueryPagingOptions<Row, Body, Source = Body> = FollowOptions & {
  /** The first page, at least 1. */
  pageIndex?: number;
  /** At least 20. */
  pageSize?: number;
  /** Whether to wait for the first `refresh` or the first change of the request's `option`. */
  lazy?: boolean;
  /** Gives the call options of one page; without it the query is { pageIndex, pageSize }. */
  onRequestInterceptor?: (pageIndex: number, pageSize: number, option: RequestDefaults) => HttpCallOptions;
  /** Without it the body itself is taken as the page. */
  mapPagingResult?: (source: Source) => PagingResult<Row>;
  /** Adds to each row what is known when it comes. */
  mapRow?: (row: Row) => Row;
  /** Gives the failure that an answer stands for. */
  translateRespError?: (answer: AxiosResponse<Body>) => Error | undefined;
  onSuccess?: (source: Source, state: PagingState<Row>) => void;
  /** The state is that from before the call, here and in `onComplete`. */
  onError?: (error: Error, state: PagingState<Row>) => void;
  onComplete?: (state: PagingState<Row>) => void;
};

export type QueryPagingResult<Row> = PagingState<Row> &
  Progress & {
    /** Whether an answer has come. */
    called: boolean;
    isNoMore: boolean;
    /** Another for each query. */
    listKey: string;
    /** Whether the rows are those of another query, or older than something that has been written. */
    isOutdated: boolean;
    setData: (rows: Row[]) => void;
    /** Loads the first page anew. */
    refresh: () => Promise<void>;
    /** Loads all pages anew that were there. The rows stay until then, also when it fails, and with them one's place. */
    renew: () => Promise<void>;
    /** Loads the next page, if there is one and none is under way; after a refresh, if that is. */
    load: () => Promise<void>;
  };

export function usePaging<Row, Body, Source>(
  request: HttpClientRequest,
  options: QueryPagingOptions<Row, Body, Source>,
  sourceOf: (answer: AxiosResponse<Body>) => Source,
): QueryPagingResult<Row> {
  const firstPage = atLeast(1, options.pageIndex);
  const pageSize = atLeast(20, options.pageSize);
  const exchange = useExchange<Body>(request);

  const [state, setState] = useState<PagingState<Row> & Progress>({
    data: [],
    pageIndex: firstPage,
    pageSize,
    refreshing: !options.lazy,
    isRefreshError: null,
    loading: false,
    isLoadError: null,
  });
  // A list may ask for the next page twice before it is drawn again.
  const current = useRef(state);
  const change = (changes: Partial<PagingState<Row> & Progress>) => {
    current.current = { ...current.current, ...changes };
    setState(current.current);
  };
  const latestCall = useRef(0);
  // Until a first page has come, the rows may be those of another query.
  const isReplacing = useRef(false);
  // A list asks for its next page only once, also when that comes too early.
  const isNextWanted = useRef(false);

  // By contents: an `option` written while drawing is a new object each time.
  const wanted = JSON.stringify([request.url, request.option, firstPage, pageSize]);
  const known = useRef<string>(null);
  const writes = useWriteCount();
  /** What the rows answer. */
  const [answered, setAnswered] = useState({ query: wanted, writes });

  async function fetchPage(pageIndex: number, size: number) {
    const pageOptions = options.onRequestInterceptor
      ? options.onRequestInterceptor(pageIndex, size, request.option ?? {})
      : { params: { pageIndex, pageSize: size } };
    const { resp } = await exchange(pageOptions);
    const failure = options.translateRespError?.(resp);
    if (failure) throw failure;
    const source = sourceOf(resp);
    const { list, total, isLastPage } = options.mapPagingResult?.(source) ?? (resp.data as PagingResult<Row>);
    const rows = Array.isArray(list) ? list.map(row => options.mapRow?.(row) ?? row) : [];
    // Nothing follows an empty page, whatever the service has counted.
    const isEnd = isLastPage ?? (rows.length === 0 ? true : undefined);
    return { source, rows, page: { total: Number(total) || 0, isLastPage: isEnd, pageIndex, pageSize: size } };
  }

  /** A quiet call leaves everything as it was when it fails. */
  async function turnTo(target: 'first' | 'shown' | 'next', isQuiet = false) {
    const isNext = target === 'next';
    const before = current.current;
    latestCall.current += 1;
    const call = latestCall.current;
    const isOvertaken = () => call !== latestCall.current;
    // A refresh also ends a further page under way: its rows would follow others than they belong to.
    change({ refreshing: !isNext, loading: isNext });
    if (target === 'first') isReplacing.current = true;
    const keepsRows = !isReplacing.current;
    if (target === 'shown' && before.loading) isNextWanted.current = true;
    const idle = { refreshing: false, loading: false, isLoadError: null };
    const asked = { query: wanted, writes: countWrites() };

    const numbers = {
      first: [firstPage],
      shown: Array.from({ length: before.pageIndex - firstPage + 1 }, (_, index) => firstPage + index),
      next: [before.pageIndex + 1],
    };
    const size = target === 'first' ? pageSize : before.pageSize;
    // Each page by itself: a service may refuse one as long as all together.
    await Promise.all(numbers[target].map(number => fetchPage(number, size)))
      .then(pages => {
        if (isOvertaken()) return;
        const { source, page } = pages[pages.length - 1];
        const rows = pages.flatMap(each => each.rows);
        // A page beyond the end may not know how many rows there are.
        const total = (pages.filter(each => each.rows.length > 0).at(-1)?.page ?? (isNext ? before : page)).total;
        const data = isNext ? [...current.current.data, ...rows] : rows;
        change({ ...idle, ...page, total, isRefreshError: null, data });
        if (!isNext) setAnswered(asked);
        options.onSuccess?.(source, current.current);
      })
      .catch(failure => {
        if (isOvertaken()) return;
        const error = toError(failure);
        if (isNext) change({ ...idle, isLoadError: error });
        else if (isQuiet) change(idle);
        else change({ ...idle, isRefreshError: error, data: keepsRows ? current.current.data : [] });
        options.onError?.(error, before);
      });
    if (isOvertaken()) return;
    isReplacing.current = false;
    options.onComplete?.(before);
    if (isNextWanted.current) await load();
  }

  const refresh = useStable(() => turnTo('first'));
  // Of other rows than those shown, nobody has seen more than a first page.
  const reload = (isQuiet: boolean) => turnTo(isReplacing.current ? 'first' : 'shown', isQuiet);
  const renew = useStable(() => reload(false));

  const load = useStable(async () => {
    const { data, refreshing, isRefreshError, loading, isLoadError } = current.current;
    isNextWanted.current = refreshing;
    // Nobody can have asked for another try of a failure that isn't shown yet: the list has seen its end.
    if (isLoadError && isLoadError !== state.isLoadError) return;
    const hasFailed = isRefreshError && data.length === 0;
    if (!refreshing && !hasFailed && !loading && !isNoMore(current.current)) await turnTo('next');
  });

  const follow = useEffectEvent((latest: string) => {
    const isFirstTime = known.current === null || known.current === latest;
    known.current = latest;
    if (!options.lazy || !isFirstTime) refresh();
  });
  useEffect(() => follow(wanted), [wanted]);

  const called = state.total != null || state.isLastPage != null;
  const isLatest = (writeCount: number) => answered.query === wanted && answered.writes === writeCount;
  const isOutdated = state.data.length > 0 && !isLatest(writes);
  // After a failure newer rows are asked for again when the user comes back.
  const isLeftOutdated = isOutdated && !state.refreshing;
  const reloadUnasked = () => {
    // Who knows of no change misses nothing. What has just been written isn't counted in `writes` yet.
    const isQuiet = called && isLatest(countWrites());
    return latestCall.current > 0 && reload(isQuiet);
  };
  useFollowWrites(reloadUnasked, { onFocus: options.onFocus || isLeftOutdated });

  return {
    ...state,
    called,
    isNoMore: isNoMore(state),
    listKey: wanted,
    isOutdated,
    setData: rows => change({ data: Array.isArray(rows) ? rows : [] }),
    refresh,
    renew,
    load,
  };
}

function atLeast(minimum: number, value = minimum) {
  return Number.isInteger(value) ? Math.max(minimum, value) : minimum;
}

function isNoMore<Row>({ data, total, isLastPage }: PagingState<Row>) {
  if (isLastPage != null) return isLastPage;
  return total == null || (total >= 0 && data.length >= total);
}
