/*
 * Checks with a test network that the hook hands out the body in the result of `runAsync`, in
 * `data` and in `onCompleted`.
 */
import { createTestNetwork } from '@pelloq/http/testing';
import { act, renderHook } from '@testing-library/react';
import { useHttpQueryWrap } from './useHttpQueryWrap';

test('returns response bodies, including those that report an error', async () => {
  const { requests, wrapper } = createTestNetwork();
  const onCompleted = jest.fn();
  const { result } = renderHook(() => useHttpQueryWrap({ url: '/one', lazy: true, onCompleted }), { wrapper });
  expect(result.current.data).toBeUndefined();

  const body = { success: false, message: '没有权限' };
  const onResponse = jest.fn();
  // The request stays open until `respond` is called, so awaiting the promise here would block the
  // test. `onResponse` records the result instead.
  await act(async () => void result.current.runAsync().then(onResponse));
  await act(async () => requests[0].respond(body));
  expect(onResponse).toHaveBeenCalledWith(body);
  expect(result.current.data).toEqual(body);
  expect(onCompleted).toHaveBeenCalledWith(null, body, expect.objectContaining({ url: '/one' }));
});
