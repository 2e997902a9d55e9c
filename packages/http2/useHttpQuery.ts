import { toError, useQueryState, useStable } from '@pelloq/hooks';
import type { ResponseEnvelope } from '@pelloq/http';
import {
  type HttpCallOptions,
  type HttpClientRequest,
  isSignInExpired,
  type SentRequest,
  useExchange,
} from '@pelloq/http/core';
import type { AxiosResponse } from 'axios';
import { useEffect, useEffectEvent, useRef } from 'react';
import { cacheKey, forgetAnswer, readAnswer, sendThroughCache } from './answerCache';
import { type RetryOptions, type RetryPause, sendWithRetry } from './retry';
import { useDebounce, useThrottle } from './useTimed';

/** All times are in milliseconds. */
export type HttpQueryOptions<Body> = HttpClientRequest &
  RetryOptions & {
    /** Whether to wait for the first call. */
    lazy?: boolean;
    /** Whether answers are kept in the store; a text is the key to keep them under. */
    cache?: boolean | string;
    /** How old an answer may be to be shown until a new one comes; -1 takes any. 5 minutes unless given. */
    cacheTime?: number;
    /** How old an answer may be to be taken in place of a request; -1 takes any. */
    staleTime?: number;
    /** `loading` before the first call. */
    defaultLoading?: boolean;
    /** A shorter request never shows `loading`. */
    loadingDelay?: number;
    pollingInterval?: number;
    debounceWait?: number;
    throttleWait?: number;
    /** Gives the call options to use in place of these. */
    onBefore?: (options: HttpCallOptions) => HttpCallOptions;
    /** Gives the failure that an answer stands for. */
    translateRespError?: (answer: AxiosResponse<Body>) => Error | undefined;
    onSuccess?: (answer: AxiosResponse<Body>, request: SentRequest) => void;
    onError?: (error: Error) => void;
    /** Called after each call, successful or not. */
    onCompleted?: (error: Error | null, answer?: AxiosResponse<Body>, request?: SentRequest) => void;
  };

export type HttpQueryResult<Body> = ReturnType<typeof useHttpQuery<Body>>;

/** For other apps, a request with cache, retry and polling. `data` is the whole answer, and `refetch` rejects when the call fails. */
export function useHttpQuery<Body = ResponseEnvelope>(options: HttpQueryOptions<Body>) {
  const { lazy = false, cache = false, cacheTime = 300_000, pollingInterval = 0 } = options;
  const keyOf = (callOptions?: HttpCallOptions) => (typeof cache === 'string' ? cache : cacheKey(options, callOptions));
  const usedKeys = useRef(new Set<string>());
  const pause = useRef<RetryPause>({});

  const exchange = useExchange<Body>(options, (send, callOptions, screen) => {
    const attempts = () => sendWithRetry(send, options, pause.current, screen);
    if (!cache) return attempts();
    const key = keyOf(callOptions);
    usedKeys.current.add(key);
    return sendThroughCache(key, options.staleTime ?? 0, attempts);
  });

  const query = useQueryState<AxiosResponse<Body>>(options.defaultLoading ?? !lazy, {
    initialData: () => (cache ? readAnswer<Body>(keyOf(), cacheTime)?.resp : undefined),
  });
  const lastOptions = useRef<HttpCallOptions>(undefined);

  const polling = useRef<ReturnType<typeof setInterval>>(undefined);
  const stopPolling = useStable(() => {
    clearInterval(polling.current);
    polling.current = undefined;
  });

  async function ask(given: HttpCallOptions = {}) {
    const callOptions = options.onBefore ? options.onBefore(given) : given;
    const { resp, req } = await exchange(callOptions);
    const failure = options.translateRespError?.(resp);
    if (failure) {
      if (cache) forgetAnswer(keyOf(callOptions));
      throw failure;
    }
    return { resp, req };
  }

  function askAndTell(callOptions?: HttpCallOptions) {
    return ask(callOptions).then(
      ({ resp, req }) => {
        options.onSuccess?.(resp, req);
        options.onCompleted?.(null, resp, req);
        return resp;
      },
      failure => {
        if (isSignInExpired(failure)) stopPolling();
        const error = toError(failure);
        options.onError?.(error);
        options.onCompleted?.(error);
        throw error;
      },
    );
  }

  const send = useStable((callOptions?: HttpCallOptions) =>
    query.run(() => askAndTell(callOptions ?? lastOptions.current), options.loadingDelay),
  );
  const refetch = useThrottle(options.throttleWait ?? 0, useDebounce(options.debounceWait ?? 0, send));

  const runAsync = useStable((callOptions?: HttpCallOptions) => {
    lastOptions.current = callOptions;
    const first = refetch();
    if (pollingInterval > 0 && !polling.current) {
      polling.current = setInterval(() => refetch().catch(ignore), pollingInterval);
    }
    return first;
  });

  const run = useStable((callOptions?: HttpCallOptions) => {
    runAsync(callOptions).catch(ignore);
  });

  const start = useEffectEvent(() => {
    if (!lazy) run();
  });
  useEffect(() => {
    start();
    return stopPolling;
  }, [stopPolling]);

  type Answer = AxiosResponse<Body> | undefined;
  const mutate = (next: Answer | ((data: Answer) => Answer)) =>
    query.setState(before => ({ ...before, data: typeof next === 'function' ? next(before.data) : next }));

  const clearCache = () => {
    for (const key of usedKeys.current) forgetAnswer(key);
    usedKeys.current.clear();
  };

  return { ...query.state, refetch, run, runAsync, stopPolling, mutate, clearCache };
}

/** The failure is in the state. */
function ignore() {}
