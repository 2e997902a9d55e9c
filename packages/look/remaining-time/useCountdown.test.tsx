/*
 * Checks that countdowns change on whole seconds, share one timer and need none once they have
 * ended or are hidden.
 */
import { VisibilityProvider } from '@pelloq/hooks';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { useCountdown } from './useCountdown';

/**
 * Starts 400 ms into a second, so the next whole second comes after 600 ms.
 */
const now = Date.parse('2026-05-06T17:08:09.400+08:00');

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test('updates all countdowns every second with a single timer until their deadlines', () => {
  const { result, rerender } = renderHook(
    ({ deadline }) => [useCountdown(deadline), useCountdown('2026-05-07 18:09:11')],
    { initialProps: { deadline: '2026-05-06 17:08:12' as string | undefined } },
  );
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  // Only 2.6 seconds are left, but the current time counts as second 09, so 12 - 9 gives 03.
  expect(result.current).toEqual([
    { day: 0, hour: '00', minute: '00', second: '03' },
    { day: 1, hour: '01', minute: '01', second: '02' },
  ]);
  pass(600);
  expect(result.current).toEqual([
    { day: 0, hour: '00', minute: '00', second: '02' },
    { day: 1, hour: '01', minute: '01', second: '01' },
  ]);
  expect(jest.getTimerCount()).toBe(1);
  // The clock now reads exactly 17:08:12, the first deadline.
  pass(2000);
  expect(result.current[0]).toBeUndefined();

  rerender({ deadline: '2026-05-06 17:08:15' });
  expect(result.current[0]?.second).toBe('03');
  rerender({ deadline: undefined });
  expect(result.current[0]).toBeUndefined();
});

test('stops the timer after the deadline and while another screen is on top', () => {
  let isInFront = true;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <VisibilityProvider when={isInFront}>{children}</VisibilityProvider>
  );
  const { result, rerender } = renderHook(() => useCountdown(now + 9000), { wrapper });
  // The wrapper reads this variable while rendering, so a change takes effect only with the next
  // `rerender`.
  isInFront = false;
  rerender();
  expect(jest.getTimerCount()).toBe(0);

  // The deadline 17:08:18.4 is cut to second 18. The clock now reads 15.4, so the countdown must
  // continue with 18 - 15 = 3 instead of its value from before the pause.
  act(() => jest.advanceTimersByTime(6000));
  isInFront = true;
  rerender();
  expect(result.current?.second).toBe('03');
  act(() => jest.advanceTimersByTime(3000));
  expect(jest.getTimerCount()).toBe(0);
});
