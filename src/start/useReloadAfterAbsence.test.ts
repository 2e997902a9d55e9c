/*
 * Tests when the hook reloads data, with a fake clock and a mocked platform module in place of a
 * real phone. The helper renders the hook with a stored token and a given profile loader, then
 * returns functions that pass time and report state changes. Each test counts loader calls or
 * reloads after such steps.
 */
import { useReloadAfterWrites } from '@pelloq/http';
import { KEYS_USER_TOKEN } from '@pelloq/http/session';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { type AppLifecycleState, getAppLifecycleState, onAppLifecycleChange } from '@pelloq/platform/system';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { act, renderHook } from '@testing-library/react';
import { AxiosError } from 'axios';
import { useReloadAfterAbsence } from './useReloadAfterAbsence';

jest.mock('@pelloq/platform/system', () => ({
  ...jest.requireActual('@pelloq/platform/system'),
  getAppLifecycleState: jest.fn(() => 'active'),
  onAppLifecycleChange: jest.fn(() => () => {}),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function start(loadUser: () => Promise<unknown>) {
  KeyValueStorage.setItem(KEYS_USER_TOKEN, JSON.stringify({ accToken: 'T1' }));
  jest.spyOn(signedInUser, 'useLoad').mockReturnValue(loadUser);
  const reload = jest.fn();
  renderHook(() => {
    useReloadAfterWrites(reload);
    useReloadAfterAbsence();
  });
  // The hook subscribes on mounting, so the last recorded call holds the listener of the hook just
  // rendered.
  const [listener] = jest.mocked(onAppLifecycleChange).mock.lastCall ?? [];
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  // Sets the state before reporting it, because the hook reads it again after a failed load to
  // decide whether to schedule a retry.
  const turn = async (state: AppLifecycleState) => {
    jest.mocked(getAppLifecycleState).mockReturnValue(state);
    await act(async () => listener?.(state));
  };
  return { reload, pass, turn };
}

test('reloads after a long absence, but not when a phone reports the active state at the start', async () => {
  const { reload, pass, turn } = await start(async () => {});
  await turn('active');
  expect(reload).not.toHaveBeenCalled();

  await turn('background');
  await pass(181);
  await turn('active');
  expect(reload).toHaveBeenCalledTimes(1);
});

test('after a start without a network, retries every 15 seconds in the foreground until there is one', async () => {
  const loadUser = jest.fn().mockRejectedValue(new AxiosError('网络错误'));
  const { reload, pass, turn } = await start(loadUser);
  // One call at the start, one after 2 seconds, one after 5 more, then ten at 15-second intervals:
  // 1 + 1 + 1 + 10 = 13.
  await pass(2 + 5 + 15 * 10);
  expect(loadUser).toHaveBeenCalledTimes(13);

  await turn('background');
  await pass(60);
  expect(loadUser).toHaveBeenCalledTimes(13);
  // 60 seconds is below the absence limit. The immediate call 14 comes from the earlier failure,
  // which left the data marked as outdated.
  await turn('active');
  expect(loadUser).toHaveBeenCalledTimes(14);
  expect(reload).not.toHaveBeenCalled();

  loadUser.mockResolvedValue(undefined);
  // Returning restarted the attempts at 0, so the next retry is due after 2 seconds, not 15. It is
  // call 15, and its success ends the retries.
  await pass(2);
  expect(reload).toHaveBeenCalledTimes(1);
  await pass(60);
  expect(loadUser).toHaveBeenCalledTimes(15);
});
