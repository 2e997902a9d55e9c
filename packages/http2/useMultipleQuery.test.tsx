/*
 * Runs the hook against a test network that holds each request until the test answers it, so the
 * order and outcome of the responses are under the test's control.
 */
import { createTestNetwork } from '@pelloq/http/testing';
import { act, renderHook, waitFor } from '@testing-library/react';
import { useMultipleQuery } from './useMultipleQuery';

const infos = [{ url: '/a' }, { url: '/b', option: { params: { x: 1 } } }];

test('returns the response bodies in the order of the requests, and fails if one request fails', async () => {
  const { requests, wrapper } = createTestNetwork();
  const { result } = renderHook(() => useMultipleQuery<string>({ infos }), { wrapper });
  await waitFor(() => expect(requests.map(({ url }) => url)).toEqual(['/a', '/b?x=1']));
  await act(async () => {
    // The second request is answered first, so `['a', 'b']` can only come from the order of
    // `infos`, not from the order of arrival.
    requests[1].respond('b');
    requests[0].respond('a');
  });
  expect(result.current).toMatchObject({ loading: false, called: true, data: ['a', 'b'] });

  act(() => void result.current.refetch());
  await waitFor(() => expect(requests).toHaveLength(4));
  // The refetch adds requests 2 and 3. Request 2 stays unanswered, because `Promise.all` rejects
  // at the first failure.
  await act(async () => requests[3].respond('', 500));
  expect(result.current).toMatchObject({ loading: false, error: { message: 'status 500' } });
});

test.each([
  { given: [], message: '请求数组为空' },
  { given: [{ url: '/a' }, { url: 'http://elsewhere.test' }], message: 'url 不能包含协议、域名、端口' },
])('throws an error for $given', ({ given, message }) => {
  // React reports errors thrown while rendering through `console.error`, which would clutter the
  // test output.
  const log = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => renderHook(() => useMultipleQuery({ infos: given }))).toThrow(message);
  log.mockRestore();
});
