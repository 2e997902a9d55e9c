/*
 * Follows the hook through a wait, a handover and a hidden screen on fake timers, all within one
 * shared count of shown signs.
 */
import { InSight } from '@pelloq/hooks';
import { act, renderHook } from '@testing-library/react';
import { createElement } from 'react';
import { useLongWait } from './useLongWait';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('shows a spinner after a delay, and keeps it while one loading screen replaces another', () => {
  const first = renderHook(() => useLongWait());
  expect(first.result.current).toBe(false);
  pass(200);
  expect(first.result.current).toBe(true);

  // The count is 1 here, so the second hook returns true without any time passing.
  const second = renderHook(() => useLongWait());
  expect(second.result.current).toBe(true);
  // Both cleanups must run, or the last expectation would start from a count above 0.
  first.unmount();
  second.unmount();

  // A list on a hidden screen, which reloads when the user comes back.
  renderHook(() => useLongWait(), { wrapper: ({ children }) => createElement(InSight, { when: false, children }) });
  // Out of sight, no sign is shown or counted.
  pass(200);
  expect(renderHook(() => useLongWait()).result.current).toBe(false);
});
