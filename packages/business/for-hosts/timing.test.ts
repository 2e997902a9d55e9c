import { debounce, throttle } from './timing';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a burst of debounced calls runs once, the next one again', () => {
  const fn = jest.fn();
  const call = debounce(fn, true, 100);
  call();
  jest.advanceTimersByTime(90);
  call();
  jest.advanceTimersByTime(90);
  call();
  expect(fn).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(100);
  call();
  expect(fn).toHaveBeenCalledTimes(2);
});

test('throttled calls that come too early return false', () => {
  const fn = jest.fn();
  const call = throttle(fn, true, 100);
  call();
  expect(call()).toBe(false);
  jest.advanceTimersByTime(100);
  call();
  expect(fn).toHaveBeenCalledTimes(2);
});
