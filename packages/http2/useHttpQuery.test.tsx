/*
 * Checks the query hook from its options down to the requests that a test network records and the
 * test answers by hand. Tests render through `renderQuery`, move the fake clock so that calls go
 * out and delays pass, and then answer a request by its position in `requests`. The clock moves
 * only when told to, so waits can be checked to the millisecond. Stored responses and pending
 * requests are kept outside the hook, so several renders in one test act like several screens of
 * one app.
 */
import type { ResponseEnvelope } from '@pelloq/http';
import { createTestNetwork } from '@pelloq/http/testing';
import { act, renderHook } from '@testing-library/react';
import { clearAllCache } from './responseCache';
import { type HttpQueryOptions, useHttpQuery } from './useHttpQuery';

type Options = HttpQueryOptions<ResponseEnvelope>;

beforeEach(() => {
  jest.useFakeTimers();
  // Responses are stored here, so one left by an earlier test could be shown or used in the next.
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

/**
 * Even 0 ms is useful: promise callbacks get to run, so a call that was just started reaches
 * `requests`.
 */
const advanceTime = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Pass the same `network` to several renders to record their requests in one list. `index` in
 * `answer` then counts the requests of all of them, retries and polls included.
 */
function renderQuery(options: Options, network = createTestNetwork()) {
  const view = renderHook(() => useHttpQuery({ url: '/a', ...options }), { wrapper: network.wrapper });
  const { requests } = network;
  const answer = async (index: number, data: unknown, status?: number) => {
    await act(async () => requests[index].respond({ data }, status));
  };
  return { ...network, ...view, answer };
}

test('returns the whole response as data, passes the request to the callbacks, and rejects a failed refetch', async () => {
  const notified: unknown[][] = [];
  const { result, requests, answer } = renderQuery({
    lazy: true,
    url: '/a/:id',
    // Runs again for the refetch, which is why both URLs end in `?page=1`.
    onBefore: options => ({ ...options, params: { page: 1 } }),
    onSuccess: (resp, req) => notified.push(['success', resp.data, req]),
    onError: error => notified.push(['error', error.message]),
    onCompleted: (error, resp) => notified.push(['completed', error?.message, resp?.data]),
  });
  act(() => result.current.run({ parameters: { id: 7 } }));
  await advanceTime();
  expect(requests[0].url).toBe('/a/7?page=1');
  await answer(0, 'good');
  expect(result.current.data).toMatchObject({ status: 200, data: { data: 'good' } });

  let refetched: Promise<unknown> = Promise.resolve();
  act(() => {
    // Without arguments, `refetch` reuses the options of the last `run`, so the id is 7 again.
    refetched = result.current.refetch();
    // Handles the rejection at once. It happens during `answer`, before the `expect` below is
    // attached, and would otherwise count as unhandled.
    refetched.catch(() => undefined);
  });
  await advanceTime();
  expect(requests[1].url).toBe('/a/7?page=1');
  await answer(1, 'bad', 500);
  await expect(refetched).rejects.toThrow('500');
  expect(result.current).toMatchObject({ data: undefined, error: { message: 'status 500' } });
  expect(notified).toEqual([
    ['success', { data: 'good' }, { url: '/a/:id', parameters: { id: 7 }, params: { page: 1 } }],
    ['completed', undefined, { data: 'good' }],
    ['error', 'status 500'],
    ['completed', 'status 500', undefined],
  ]);
});

describe('retry', () => {
  // The delay is 1000 * 2^attempt, at most 30000: the fourth failure gives 16000, and the fifth
  // would give 32000 and is capped.
  test.each([
    { retryInterval: 0, waits: [2000, 4000, 8000, 16000, 30000, 30000] },
    { retryInterval: 500, waits: [500, 500] },
  ])('waits $waits ms between the attempts', async ({ retryInterval, waits }) => {
    const { result, requests, answer } = renderQuery({ retryCount: waits.length, retryInterval });
    await advanceTime();
    for (const [index, wait] of waits.entries()) {
      await answer(index, '', 500);
      // One millisecond before the end of the wait, nothing may have been sent yet.
      await advanceTime(wait - 1);
      expect(requests).toHaveLength(index + 1);
      await advanceTime(1);
      expect(requests).toHaveLength(index + 2);
    }
    // Failures stay hidden while retries remain, because the query's promise settles only with the
    // last attempt.
    expect(result.current.error).toBeNull();
    await answer(waits.length, '', 500);
    await advanceTime(60_000);
    // The first attempt isn't a retry, so six waits make seven requests.
    expect(requests).toHaveLength(waits.length + 1);
    expect(result.current.error).not.toBeNull();
  });

  test.each(['expired sign-in', 'closed screen'])('stops after: %s', async reason => {
    const { requests, answer, unmount } = renderQuery({ retryCount: 3, pollingInterval: 5000 });
    await advanceTime();
    await answer(0, '', reason === 'expired sign-in' ? 401 : 500);
    if (reason === 'closed screen') unmount();
    // Long enough for twelve polls of 5 seconds and all three retries, so a single request proves
    // that both have stopped.
    await advanceTime(60_000);
    expect(requests).toHaveLength(1);
  });
});

test('polls until stopPolling is called', async () => {
  const { result, requests, answer } = renderQuery({ pollingInterval: 1000 });
  await advanceTime();
  // A failure doesn't end the polling. The interval began with the first call, so polls follow at
  // 1000 and 2000 ms, which makes three requests, although the second is never answered.
  await answer(0, 1, 500);
  await advanceTime(2000);
  expect(requests).toHaveLength(3);
  act(() => result.current.stopPolling());
  await advanceTime(5000);
  expect(requests).toHaveLength(3);
});

test.each([
  { answeredAfter: 100, shown: [false] },
  { answeredAfter: 400, shown: [false, true] },
])('shows loading only after the delay, with a response after $answeredAfter ms', async ({ answeredAfter, shown }) => {
  // Without `defaultLoading: false`, `loading` would start as true, because the query isn't lazy.
  const { result, answer } = renderQuery({ loadingDelay: 300, defaultLoading: false });
  const seen = new Set([result.current.loading]);
  await advanceTime(answeredAfter);
  seen.add(result.current.loading);
  await answer(0, 1);
  // Goes past the 300 ms delay in both cases, so a delay timer that outlived an early response
  // would show in the checks below.
  await advanceTime(1000);
  expect([...seen]).toEqual(shown);
  expect(result.current.loading).toBe(false);
});

test.each([
  { timing: { debounceWait: 100 }, sent: ['c'] },
  { timing: { throttleWait: 100 }, sent: ['a', 'c'] },
])('three quick calls with $timing send $sent', async ({ timing, sent }) => {
  // The calls come at 0, 10 and 20 ms. Debouncing restarts the wait each time and sends `c` at 120
  // ms. Throttling sends `a` at once, and `c` takes the place of `b` at 100 ms.
  const { result, requests } = renderQuery({ lazy: true, ...timing });
  const settled: unknown[] = [];
  for (const q of ['a', 'b', 'c']) {
    act(() => void result.current.refetch({ params: { q } }).then(({ data }) => settled.push(data)));
    await advanceTime(10);
  }
  await advanceTime(200);
  expect(requests.map(({ url }) => url.slice(-1))).toEqual(sent);
  await act(async () => {
    for (const request of requests) request.respond(request.url.slice(-1));
  });
  // A replaced call resolves with the response of the call that replaced it.
  expect(settled.sort()).toEqual([sent[0], 'c', 'c']);
});

describe('cache', () => {
  test('shows the stored response until the new one arrives', async () => {
    const first = renderQuery({ cache: true });
    await advanceTime();
    await first.answer(0, 'old');
    first.unmount();

    const second = renderQuery({ cache: true });
    // `staleTime` is 0 by default, so even a response stored at this very moment is only shown,
    // and a request is still sent.
    expect(second.result.current).toMatchObject({ loading: true, data: { data: { data: 'old' } } });
    await advanceTime();
    await second.answer(0, 'new');
    expect(second.result.current.data?.data).toEqual({ data: 'new' });

    // Exactly the default `cacheTime`. A response must be younger than the limit, so at this age
    // it is no longer shown, except with -1.
    await advanceTime(300_000);
    expect(renderQuery({ cache: true }).result.current.data).toBeUndefined();
    expect(renderQuery({ cache: true, cacheTime: -1 }).result.current.data?.data).toEqual({ data: 'new' });
    expect(renderQuery({ cache: true, option: { params: { page: 2 } } }).result.current.data).toBeUndefined();
  });

  test('uses a fresh response instead of sending a request, until the cache is cleared', async () => {
    const { requests, answer, result } = renderQuery({ cache: 'areas', staleTime: -1 });
    await advanceTime();
    await answer(0, 1);
    act(() => result.current.run());
    await advanceTime();
    expect(requests).toHaveLength(1);
    expect(result.current).toMatchObject({ loading: false, data: { data: { data: 1 } } });
    act(() => {
      result.current.clearCache();
      result.current.run();
    });
    await advanceTime();
    expect(requests).toHaveLength(2);
  });

  test('stores neither headers nor error responses', async () => {
    // Reports a failure although the HTTP status is a success. Such a response is stored first and
    // removed once this returns an error.
    const translateRespError = ({ data }: { data: ResponseEnvelope }) => (data.data === 'no' ? new Error() : undefined);
    const { answer, result } = renderQuery({
      cache: 'k',
      translateRespError,
      option: { headers: { token: 'secret' } },
    });
    await advanceTime();
    await answer(0, 'yes');
    expect(localStorage.getItem('hqc2_k')).toContain('yes');
    expect(localStorage.getItem('hqc2_k')).not.toContain('secret');
    act(() => result.current.run());
    await advanceTime();
    await answer(1, 'no');
    // The failed response had replaced the earlier good one under the same key, so nothing is
    // left.
    expect(localStorage.getItem('hqc2_k')).toBeNull();
  });

  test('shares one request between identical calls, and sends it again if the first screen closes', async () => {
    const network = createTestNetwork();
    // All three have the same URL and options, hence the same key. Only the first sends, and the
    // others wait for its outcome.
    const [first, second, third] = [1, 2, 3].map(() => renderQuery({ cache: true }, network));
    await advanceTime();
    expect(network.requests).toHaveLength(1);
    first.unmount();
    await advanceTime();
    // Both waiting calls see the cancellation. The second sends anew and the third joins it, so
    // there are two requests, not three.
    expect(network.requests.map(({ cancelled }) => cancelled)).toEqual([true, false]);
    await second.answer(1, 'both');
    for (const { result } of [second, third]) expect(result.current.data?.data).toEqual({ data: 'both' });
  });

  test('ignores a response that arrives after clearAllCache', async () => {
    const { answer } = renderQuery({ cache: 'k' });
    await advanceTime();
    // Also drops the pending request from the list, so its late response no longer counts as
    // current.
    clearAllCache();
    await answer(0, 'of the previous user');
    expect(localStorage).toHaveLength(0);
  });
});
