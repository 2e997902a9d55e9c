/*
 * Checks the state that `useHttpQuery` returns through loading, success, failure and overlapping
 * calls. Requests go to a simulated network and stay open until the test answers them, so the
 * state in between can be examined. Answers are given inside an awaited `act`, which applies the
 * resulting state updates before the next assertion.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { createResponseCodeCheck, getErrorUnlessSuccess, type ResponseEnvelope } from './envelope';
import { createTestNetwork } from './testing';
import { type HttpQueryOptions, useHttpQuery } from './useHttpQuery';

function renderQuery(options: Partial<HttpQueryOptions<ResponseEnvelope>> = {}, reactStrictMode = false) {
  const network = createTestNetwork();
  const { result } = renderHook(() => useHttpQuery({ url: '/a', ...options }), {
    wrapper: network.wrapper,
    reactStrictMode,
  });
  return { ...network, result };
}

// In strict mode React runs the mount effect twice, and still only one request may go out.
// `loading` is true even before it is sent, because the initial state already depends on `lazy`.
test.each([false, true])('sends one request on mount (strict mode: %s)', async strict => {
  const { requests, result } = renderQuery({}, strict);
  expect(result.current).toMatchObject({ loading: true, called: false });
  await waitFor(() => expect(requests).toHaveLength(1));
  await act(async () => requests[0].respond({ data: 1 }));
  expect(result.current).toMatchObject({ loading: false, called: true, error: null, data: { data: 1 } });
  expect(requests).toHaveLength(1);
});

test('keeps the data during a reload and removes it after a failure; refetch never rejects', async () => {
  const onCompleted = jest.fn();
  const { requests, result } = renderQuery({ lazy: true, onCompleted });
  // `onCompleted` also reports the initial state, so it has been called once although nothing was
  // sent.
  expect(onCompleted.mock.calls).toEqual([[null, undefined]]);

  for (const status of [200, 500]) {
    const before = result.current.data;
    let refetched: Promise<void> | undefined;
    // The braces keep `act` from receiving the promise, which can't settle before the answer
    // below.
    act(() => {
      refetched = result.current.refetch();
    });
    expect(result.current).toMatchObject({ loading: true, data: before });
    await waitFor(() => expect(requests.length).toBeGreaterThan(0));
    // `pop` empties the list, so that the wait in the second round doesn't find the request of the
    // first.
    await act(async () => requests.pop()?.respond({ data: status }, status));
    await expect(refetched).resolves.toBeUndefined();
  }
  expect(result.current).toMatchObject({ loading: false, called: true, data: undefined });
  expect(result.current.error).toBeInstanceOf(Error);
  expect(onCompleted).toHaveBeenLastCalledWith(result.current.error, undefined);
});

test('ignores a slow response to an earlier call', async () => {
  const { requests, result } = renderQuery({ lazy: true });
  act(() => void result.current.refetch({ params: { tab: 'slow' } }));
  act(() => void result.current.refetch({ params: { tab: 'quick' } }));
  await waitFor(() => expect(requests).toHaveLength(2));
  // The later call is answered first. The older answer must then not replace `quick`.
  await act(async () => requests[1].respond({ data: 'quick' }));
  await act(async () => requests[0].respond({ data: 'slow' }));
  expect(result.current).toMatchObject({ loading: false, data: { data: 'quick' } });
});

test.each([
  { translateRespError: getErrorUnlessSuccess, body: { success: true }, message: undefined },
  { translateRespError: getErrorUnlessSuccess, body: { success: false, message: '无权限' }, message: '无权限' },
  { translateRespError: getErrorUnlessSuccess, body: { success: false, desc: '已截止' }, message: '已截止' },
  { translateRespError: createResponseCodeCheck(200), body: { code: 200 }, message: undefined },
  { translateRespError: createResponseCodeCheck(200), body: { code: 500, desc: '失败' }, message: '失败' },
  { translateRespError: createResponseCodeCheck(0), body: { code: 0 }, message: undefined },
  { translateRespError: createResponseCodeCheck(200), body: '', message: '' },
])('returns the error of $body: $message', async ({ translateRespError, body, message }) => {
  const { requests, result } = renderQuery({ translateRespError });
  await waitFor(() => expect(requests).toHaveLength(1));
  await act(async () => requests[0].respond(body));
  // Without an error, the optional chaining yields `undefined`, which is what the rows for a
  // success expect, including the one where the success code is 0.
  expect(result.current.error?.message).toBe(message);
});
