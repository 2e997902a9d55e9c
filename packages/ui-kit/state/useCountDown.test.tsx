/*
 * Tests the countdown hook with fake timers, so that time passes only when a test advances it. One
 * test runs a countdown past its end, the other checks the split into units and the reset by
 * `stop`.
 */
import { act, renderHook } from '@testing-library/react';
import { useCountDown } from './useCountDown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('updates every second and stops at zero', () => {
  const { result } = renderHook(() => useCountDown(3));
  const shown: (string | number)[] = [];
  act(() => result.current.start());
  for (let second = 0; second < 5; second++) {
    // Read before the clock advances, so the first entry is the starting value.
    shown.push(result.current.time.second);
    act(() => jest.advanceTimersByTime(1000));
  }
  expect(shown).toEqual(['03', '02', '01', '00', '00']);
  // The hook must not keep a timer running after zero.
  expect(jest.getTimerCount()).toBe(0);
});

test('splits a long countdown into days, hours, minutes and seconds', () => {
  const { result } = renderHook(() => useCountDown(86400 + 3600 + 60 + 1));
  act(() => result.current.start());
  expect(result.current.time).toEqual({ day: 1, hour: '01', minute: '01', second: '01' });
  act(() => result.current.stop());
  expect(result.current.time).toEqual({ day: 0, hour: '00', minute: '00', second: '00' });
});
