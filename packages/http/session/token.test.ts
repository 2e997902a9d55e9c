/*
 * Two separately rendered hooks share one token through the storage, so a change made by either,
 * or directly in the storage, reaches both.
 */
import { KeyValueStorage } from '@pelloq/platform/storage';
import { act, renderHook } from '@testing-library/react';
import { KEYS_USER_TOKEN, useToken } from './token';

test('returns the stored token to all components', () => {
  const { result } = renderHook(useToken);
  const { result: other } = renderHook(useToken);
  expect(result.current).toMatchObject({ token: undefined, isLogin: false });

  act(() => result.current.saveToken({ accToken: 'a', palvexToken: 'p' }));
  expect(other.current).toMatchObject({ token: { accToken: 'a', palvexToken: 'p' }, isLogin: true });

  // Bypasses the hook's `clear`, to show that the hook follows the storage itself.
  act(() => KeyValueStorage.removeItem(KEYS_USER_TOKEN));
  expect(result.current.isLogin).toBe(false);
});
