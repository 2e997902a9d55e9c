/*
 * Checks with fake time how the timer catches up.
 */
import { startBackgroundTimer } from './background-timer';

test('runs missed ticks after returning from the background, unless the timer was stopped', () => {
  jest.useFakeTimers();
  let left = 5;
  const stop = startBackgroundTimer(() => {
    left -= 1;
    if (left === 0) stop();
  }, 1000);

  jest.advanceTimersByTime(1000);
  expect(left).toBe(4);
  // The app returns at 3500 ms, so the calls due at 2000 and 3000 follow at once.
  window.phone?.background(2500);
  expect(left).toBe(2);
  window.phone?.background(60_000);
  expect(left).toBe(0);
});
