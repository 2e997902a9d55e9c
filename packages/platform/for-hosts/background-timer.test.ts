import { startBackgroundTimer } from './background-timer';

test('ticks that fell due in the background are made up for, but not after the timer has ended', () => {
  jest.useFakeTimers();
  let left = 5;
  const stop = startBackgroundTimer(() => {
    left -= 1;
    if (left === 0) stop();
  }, 1000);

  jest.advanceTimersByTime(1000);
  expect(left).toBe(4);
  window.phone?.background(2500);
  expect(left).toBe(2);
  window.phone?.background(60_000);
  expect(left).toBe(0);
});
