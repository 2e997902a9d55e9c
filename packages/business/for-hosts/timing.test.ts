/*
 * Runs both helpers on Jest's fake timers, so that waits pass without real delays.
 */
import { debounce, throttle } from './timing';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('debounce runs only the first of several quick calls, and runs again after a pause', () => {
  const fn = jest.fn();
  const call = debounce(fn, true, 100);
  call();
  jest.advanceTimersByTime(90);
  call();
  jest.advanceTimersByTime(90);
  call();
  // The calls came at 0, 90 and 180 ms. Each restarted the wait, so they count as one burst
  // although it lasted longer than 100 ms.
  expect(fn).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(100);
  call();
  expect(fn).toHaveBeenCalledTimes(2);
});

test('throttle returns false for calls that come too early', () => {
  const fn = jest.fn();
  const call = throttle(fn, true, 100);
  call();
  expect(call()).toBe(false);
  jest.advanceTimersByTime(100);
  call();
  expect(fn).toHaveBeenCalledTimes(2);
});
