/*
 * Runs the hook on fake timers through a start, a restart halfway, the end at 0 and an unmount in
 * the middle of a countdown.
 */
import { act, renderHook } from '@testing-library/react';
import { useCountDown } from './useCountDown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('restarts from the full duration, counts down to 0 and stops the timer on unmount', () => {
  const { result, unmount } = renderHook(() => useCountDown(3));
  const start = () => act(() => result.current.startCountDown());
  expect(result.current.countDown).toBe(3);

  start();
  pass(2000);
  expect(result.current.countDown).toBe(1);
  start();
  expect(result.current.countDown).toBe(3);
  // Far longer than the duration of 3, so a countdown that ran below 0 would be noticed.
  pass(60_000);
  expect(result.current.countDown).toBe(0);

  start();
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});
