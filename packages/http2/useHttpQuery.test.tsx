import type { ResponseEnvelope } from '@pelloq/http';
import { createTestNetwork } from '@pelloq/http/testing';
import { act, renderHook } from '@testing-library/react';
import { clearAllCache } from './answerCache';
import { type HttpQueryOptions, useHttpQuery } from './useHttpQuery';

type Options = HttpQueryOptions<ResponseEnvelope>;

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

function draw(options: Options, network = createTestNetwork()) {
  const view = renderHook(() => useHttpQuery({ url: '/a', ...options }), { wrapper: network.wrapper });
  const { requests } = network;
  const answer = async (index: number, data: unknown, status?: number) => {
    await act(async () => requests[index].answer({ data }, status));
  };
  return { ...network, ...view, answer };
}

test('data is the whole answer; callbacks get the request, and refetch rejects', async () => {
  const told: unknown[][] = [];
  const { result, requests, answer } = draw({
    lazy: true,
    url: '/a/:id',
    onBefore: options => ({ ...options, params: { page: 1 } }),
    onSuccess: (resp, req) => told.push(['success', resp.data, req]),
    onError: error => told.push(['error', error.message]),
    onCompleted: (error, resp) => told.push(['completed', error?.message, resp?.data]),
  });
  act(() => result.current.run({ parameters: { id: 7 } }));
  await pass();
  expect(requests[0].url).toBe('/a/7?page=1');
  await answer(0, 'good');
  expect(result.current.data).toMatchObject({ status: 200, data: { data: 'good' } });

  let refetched: Promise<unknown> = Promise.resolve();
  act(() => {
    refetched = result.current.refetch();
    refetched.catch(() => undefined);
  });
  await pass();
  expect(requests[1].url).toBe('/a/7?page=1');
  await answer(1, 'bad', 500);
  await expect(refetched).rejects.toThrow('500');
  expect(result.current).toMatchObject({ data: undefined, error: { message: 'status 500' } });
  expect(told).toEqual([
    ['success', { data: 'good' }, { url: '/a/:id', parameters: { id: 7 }, params: { page: 1 } }],
    ['completed', undefined, { data: 'good' }],
    ['error', 'status 500'],
    ['completed', 'status 500', undefined],
  ]);
});

describe('retry', () => {
  test.each([
    { retryInterval: 0, waits: [2000, 4000, 8000, 16000, 30000, 30000] },
    { retryInterval: 500, waits: [500, 500] },
  ])('waits $waits', async ({ retryInterval, waits }) => {
    const { result, requests, answer } = draw({ retryCount: waits.length, retryInterval });
    await pass();
    for (const [index, wait] of waits.entries()) {
      await answer(index, '', 500);
      await pass(wait - 1);
      expect(requests).toHaveLength(index + 1);
      await pass(1);
      expect(requests).toHaveLength(index + 2);
    }
    expect(result.current.error).toBeNull();
    await answer(waits.length, '', 500);
    await pass(60_000);
    expect(requests).toHaveLength(waits.length + 1);
    expect(result.current.error).not.toBeNull();
  });

  test.each(['expired sign-in', 'screen gone'])('ends with: %s', async reason => {
    const { requests, answer, unmount } = draw({ retryCount: 3, pollingInterval: 5000 });
    await pass();
    await answer(0, '', reason === 'expired sign-in' ? 401 : 500);
    if (reason === 'screen gone') unmount();
    await pass(60_000);
    expect(requests).toHaveLength(1);
  });
});

test('polls until told to stop', async () => {
  const { result, requests, answer } = draw({ pollingInterval: 1000 });
  await pass();
  await answer(0, 1, 500);
  await pass(2000);
  expect(requests).toHaveLength(3);
  act(() => result.current.stopPolling());
  await pass(5000);
  expect(requests).toHaveLength(3);
});

test.each([
  { answeredAfter: 100, shown: [false] },
  { answeredAfter: 400, shown: [false, true] },
])('loading shows after its delay only: answer after $answeredAfter ms', async ({ answeredAfter, shown }) => {
  const { result, answer } = draw({ loadingDelay: 300, defaultLoading: false });
  const seen = new Set([result.current.loading]);
  await pass(answeredAfter);
  seen.add(result.current.loading);
  await answer(0, 1);
  await pass(1000);
  expect([...seen]).toEqual(shown);
  expect(result.current.loading).toBe(false);
});

test.each([
  { timing: { debounceWait: 100 }, sent: ['c'] },
  { timing: { throttleWait: 100 }, sent: ['a', 'c'] },
])('three quick calls with $timing send $sent', async ({ timing, sent }) => {
  const { result, requests } = draw({ lazy: true, ...timing });
  const settled: unknown[] = [];
  for (const q of ['a', 'b', 'c']) {
    act(() => void result.current.refetch({ params: { q } }).then(({ data }) => settled.push(data)));
    await pass(10);
  }
  await pass(200);
  expect(requests.map(({ url }) => url.slice(-1))).toEqual(sent);
  await act(async () => {
    for (const request of requests) request.answer(request.url.slice(-1));
  });
  // A call that was replaced gets what took its place.
  expect(settled.sort()).toEqual([sent[0], 'c', 'c']);
});

describe('cache', () => {
  test('shows the stored answer until the new one comes', async () => {
    const first = draw({ cache: true });
    await pass();
    await first.answer(0, 'old');
    first.unmount();

    const second = draw({ cache: true });
    expect(second.result.current).toMatchObject({ loading: true, data: { data: { data: 'old' } } });
    await pass();
    await second.answer(0, 'new');
    expect(second.result.current.data?.data).toEqual({ data: 'new' });

    await pass(300_000);
    expect(draw({ cache: true }).result.current.data).toBeUndefined();
    expect(draw({ cache: true, cacheTime: -1 }).result.current.data?.data).toEqual({ data: 'new' });
    expect(draw({ cache: true, option: { params: { page: 2 } } }).result.current.data).toBeUndefined();
  });

  test('a fresh answer takes the place of a request until it is cleared', async () => {
    const { requests, answer, result } = draw({ cache: 'areas', staleTime: -1 });
    await pass();
    await answer(0, 1);
    act(() => result.current.run());
    await pass();
    expect(requests).toHaveLength(1);
    expect(result.current).toMatchObject({ loading: false, data: { data: { data: 1 } } });
    act(() => {
      result.current.clearCache();
      result.current.run();
    });
    await pass();
    expect(requests).toHaveLength(2);
  });

  test('neither headers nor refused answers are stored', async () => {
    const translateRespError = ({ data }: { data: ResponseEnvelope }) => (data.data === 'no' ? new Error() : undefined);
    const { answer, result } = draw({ cache: 'k', translateRespError, option: { headers: { token: 'secret' } } });
    await pass();
    await answer(0, 'yes');
    expect(localStorage.getItem('hqc2_k')).toContain('yes');
    expect(localStorage.getItem('hqc2_k')).not.toContain('secret');
    act(() => result.current.run());
    await pass();
    await answer(1, 'no');
    expect(localStorage.getItem('hqc2_k')).toBeNull();
  });

  test('equal calls share one request, and the second sends when the screen of the first goes away', async () => {
    const network = createTestNetwork();
    const [first, second, third] = [1, 2, 3].map(() => draw({ cache: true }, network));
    await pass();
    expect(network.requests).toHaveLength(1);
    first.unmount();
    await pass();
    expect(network.requests.map(({ cancelled }) => cancelled)).toEqual([true, false]);
    await second.answer(1, 'both');
    for (const { result } of [second, third]) expect(result.current.data?.data).toEqual({ data: 'both' });
  });

  test('an answer that comes after clearing all is not stored', async () => {
    const { answer } = draw({ cache: 'k' });
    await pass();
    clearAllCache();
    await answer(0, 'of the user before');
    expect(localStorage).toHaveLength(0);
  });
});
