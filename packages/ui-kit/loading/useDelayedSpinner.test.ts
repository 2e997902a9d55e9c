/*
 * Runs the hook on fake timers. The cases share the module's count of visible spinners, so their
 * order and the unmounts matter.
 */
import { VisibilityProvider } from '@pelloq/hooks';
import { act, renderHook } from '@testing-library/react';
import { createElement } from 'react';
import { useDelayedSpinner } from './useDelayedSpinner';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('shows a spinner after a delay, and keeps it while one loading screen replaces another', () => {
  const first = renderHook(() => useDelayedSpinner());
  expect(first.result.current).toBe(false);
  pass(200);
  expect(first.result.current).toBe(true);

  // Mounted while the first spinner is visible, so it starts with true and skips the 200 ms.
  const second = renderHook(() => useDelayedSpinner());
  expect(second.result.current).toBe(true);
  // Brings the count back to 0 for the next case.
  first.unmount();
  second.unmount();

  // A list on a hidden screen, which reloads when the user comes back.
  renderHook(() => useDelayedSpinner(), {
    wrapper: ({ children }) => createElement(VisibilityProvider, { when: false, children }),
  });
  // The hidden hook's delay passes without raising the count, so a new hook still starts with
  // false.
  pass(200);
  expect(renderHook(() => useDelayedSpinner()).result.current).toBe(false);
});
