import { toError, useRequestState, useStableCallback } from '@pelloq/hooks';
import type { ResponseEnvelope } from '@pelloq/http';
import {
  type HttpCallOptions,
  type HttpClientRequest,
  isSignInExpired,
  type SentRequest,
  useSendRequest,
} from '@pelloq/http/core';
import type { AxiosResponse } from 'axios';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getCacheKey, readCachedResponse, removeCachedResponse, sendWithCache } from './responseCache';
import { type PendingRetry, type RetryOptions, sendWithRetry } from './retry';
import { useDebounce, useThrottle } from './useDebounce';

/** Options of `useHttpQuery`. All times are in milliseconds. */
export type HttpQueryOptions<Body> = HttpClientRequest &
  RetryOptions & {
    /** Whether to wait for the first `run` or `refetch` instead of sending the request on mount. */
    lazy?: boolean;
    /** Whether to store responses on the device. A string is used as the storage key. */
    cache?: boolean | string;
    /** Maximum age of a stored response that is shown while loading. -1 means any age. Defaults to 5 minutes. */
    cacheTime?: number;
    /** Maximum age of a stored response that is used instead of sending a request. -1 means any age. Defaults to 0. */
    staleTime?: number;
    /** Initial value of `loading`. */
    defaultLoading?: boolean;
    /** `loading` only becomes true if a request takes longer than this. */
    loadingDelay?: number;
    pollingInterval?: number;
    debounceWait?: number;
    throttleWait?: number;
    /** Called before each request. Returns the call options to use instead. */
    onBefore?: (options: HttpCallOptions) => HttpCallOptions;
    /** Returns an error if a response with a successful HTTP status reports a failure in its body. */
    translateRespError?: (response: AxiosResponse<Body>) => Error | undefined;
    onSuccess?: (response: AxiosResponse<Body>, request: SentRequest) => void;
    onError?: (error: Error) => void;
    /** Called after each call, successful or not. */
    onCompleted?: (error: Error | null, response?: AxiosResponse<Body>, request?: SentRequest) => void;
  };

export type HttpQueryResult<Body> = ReturnType<typeof useHttpQuery<Body>>;

/** Sends a request, with cache, retry and polling. `data` is the whole Axios response. `refetch` rejects on failure. */
export function useHttpQuery<Body = ResponseEnvelope>(options: HttpQueryOptions<Body>) {
  const { lazy = false, cache = false, cacheTime = 300_000, pollingInterval = 0 } = options;
  const getKey = (callOptions?: HttpCallOptions) =>
    typeof cache === 'string' ? cache : getCacheKey(options, callOptions);
  const usedKeys = useRef(new Set<string>());
  const pause = useRef<PendingRetry>({});

  const exchange = useSendRequest<Body>(options, (send, callOptions, screen) => {
    const sendWithRetries = () => sendWithRetry(send, options, pause.current, screen);
    if (!cache) return sendWithRetries();
    const key = getKey(callOptions);
    usedKeys.current.add(key);
    return sendWithCache(key, options.staleTime ?? 0, sendWithRetries);
  });

  const query = useRequestState<AxiosResponse<Body>>(options.defaultLoading ?? !lazy, {
    initialData: () => (cache ? readCachedResponse<Body>(getKey(), cacheTime)?.resp : undefined),
  });
  const lastOptions = useRef<HttpCallOptions>(undefined);

  const polling = useRef<ReturnType<typeof setInterval>>(undefined);
  const stopPolling = useStableCallback(() => {
    clearInterval(polling.current);
    polling.current = undefined;
  });

  async function request(initialOptions: HttpCallOptions = {}) {
    const callOptions = options.onBefore ? options.onBefore(initialOptions) : initialOptions;
    const { resp, req } = await exchange(callOptions);
    const error = options.translateRespError?.(resp);
    if (error) {
      if (cache) removeCachedResponse(getKey(callOptions));
      throw error;
    }
    return { resp, req };
  }

  function requestAndNotify(callOptions?: HttpCallOptions) {
    return request(callOptions).then(
      ({ resp, req }) => {
        options.onSuccess?.(resp, req);
        options.onCompleted?.(null, resp, req);
        return resp;
      },
      reason => {
        if (isSignInExpired(reason)) stopPolling();
        const error = toError(reason);
        options.onError?.(error);
        options.onCompleted?.(error);
        throw error;
      },
    );
  }

  const send = useStableCallback((callOptions?: HttpCallOptions) =>
    query.run(() => requestAndNotify(callOptions ?? lastOptions.current), options.loadingDelay),
  );
  const refetch = useThrottle(options.throttleWait ?? 0, useDebounce(options.debounceWait ?? 0, send));

  const runAsync = useStableCallback((callOptions?: HttpCallOptions) => {
    lastOptions.current = callOptions;
    const first = refetch();
    if (pollingInterval > 0 && !polling.current) {
      polling.current = setInterval(() => refetch().catch(ignore), pollingInterval);
    }
    return first;
  });

  const run = useStableCallback((callOptions?: HttpCallOptions) => {
    runAsync(callOptions).catch(ignore);
  });

  const start = useEffectEvent(() => {
    if (!lazy) run();
  });
  useEffect(() => {
    start();
    return stopPolling;
  }, [stopPolling]);

  type Data = AxiosResponse<Body> | undefined;
  const mutate = (next: Data | ((data: Data) => Data)) =>
    query.setState(before => ({ ...before, data: typeof next === 'function' ? next(before.data) : next }));

  const clearCache = () => {
    for (const key of usedKeys.current) removeCachedResponse(key);
    usedKeys.current.clear();
  };

  return { ...query.state, refetch, run, runAsync, stopPolling, mutate, clearCache };
}

/** Ignores an error, because the hook's state already contains it. */
function ignore() {}
