import { act, renderHook } from '@testing-library/react';
import { useLongWait } from './useLongWait';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a sign comes late, and stays while one wait takes over from another', () => {
  const first = renderHook(() => useLongWait());
  expect(first.result.current).toBe(false);
  pass(200);
  expect(first.result.current).toBe(true);

  const second = renderHook(() => useLongWait());
  expect(second.result.current).toBe(true);
  first.unmount();
  second.unmount();
  expect(renderHook(() => useLongWait()).result.current).toBe(false);
});
