/*
 * Runs the hook with fake timers and a mocked app state subscription, and counts its reloads
 * through a callback that follows writes.
 */
import { useFollowWrites } from '@pelloq/http';
import { KEYS_USER_TOKEN } from '@pelloq/http/session';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { onAppStateChange } from '@pelloq/platform/system';
import { userRecord } from '@pelloq/records/user-record';
import { act, renderHook } from '@testing-library/react';
import { useCatchUp } from './useCatchUp';

jest.mock('@pelloq/platform/system', () => ({
  ...jest.requireActual('@pelloq/platform/system'),
  onAppStateChange: jest.fn(() => () => {}),
}));

test('what is shown loads anew after a long absence, but not when a phone tells of the start itself', async () => {
  jest.useFakeTimers();
  KeyValueStorage.setItem(KEYS_USER_TOKEN, JSON.stringify({ accToken: 'T1' }));
  jest.spyOn(userRecord, 'useLoad').mockReturnValue(async () => {});
  const reload = jest.fn();
  renderHook(() => {
    useFollowWrites(reload);
    useCatchUp();
  });
  const [tell] = jest.mocked(onAppStateChange).mock.lastCall ?? [];
  // No departure has been reported yet, so leftAt is still infinite and the computed absence is
  // minus infinity.
  await act(async () => tell?.('active'));
  expect(reload).not.toHaveBeenCalled();

  tell?.('background');
  // 181,000 ms is just over the limit of 180,000. The fake clock also moves Date.now, which the
  // hook uses to measure the absence.
  jest.advanceTimersByTime(181_000);
  await act(async () => tell?.('active'));
  expect(reload).toHaveBeenCalledTimes(1);
});
