/*
 * Runs the hook on fake timers through an automatic refresh, a pulled one and another automatic
 * one, to tell the delayed indicator from the immediate one.
 */
import { simulatedPhoneSettings } from '@pelloq/platform/browser-phone';
import { act, renderHook } from '@testing-library/react';
import { useRefreshControlProps } from './useRefreshControlProps';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  { os: 'android', isEmpty: false, isShown: true },
  { os: 'ios', isEmpty: false, isShown: false },
  { os: 'ios', isEmpty: true, isShown: true },
] as const)(
  'shows an automatic refresh depending on the platform: $os, empty: $isEmpty',
  ({ os, isEmpty, isShown }) => {
    jest.replaceProperty(simulatedPhoneSettings, 'os', os);
    const { result, rerender } = renderHook(useRefreshControlProps, { initialProps: { refreshing: true, isEmpty } });
    expect(result.current.refreshing).toBe(false);
    act(() => jest.advanceTimersByTime(1000));
    expect(result.current.refreshing).toBe(isShown);

    rerender({ refreshing: false, isEmpty });
    // The pull is recorded before `refreshing` turns true, so the indicator shows below without
    // advancing the timers.
    act(() => result.current.onRefresh());
    rerender({ refreshing: true, isEmpty });
    expect(result.current.refreshing).toBe(true);
    // The end of a refresh clears the recorded pull, so the next refresh counts as automatic and
    // has to wait again.
    rerender({ refreshing: false, isEmpty });
    rerender({ refreshing: true, isEmpty });
    expect(result.current.refreshing).toBe(false);
  },
);
