/*
 * Tests when `debounce` and `throttle` run, on a fake clock, and when `useSkipFirst` runs its
 * effect. Each table row is compared with a log in which `200 at 500` means that the call made at
 * 200 ms ran at 500 ms.
 */
import { renderHook } from '@testing-library/react';
import { debounce, throttle, useSkipFirst } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Calls the limited function at each time in `calls`, and returns when it ran with which argument. */
function getRuns(limit: (run: (call: number) => void) => (call: number) => void, calls: number[]) {
  const runs: string[] = [];
  // The fake timers drive `Date.now()` too, so the logged times are exact.
  const start = Date.now();
  const limited = limit(call => runs.push(`${call} at ${Date.now() - start}`));
  for (const time of calls) setTimeout(() => limited(time), time);
  // Also runs the timers that the limiter sets itself, so that trailing runs are logged.
  jest.runAllTimers();
  return runs;
}

// With the maximum wait, the call at 400 would be due at 700 but runs at 500. The call at 600
// starts a new wait and runs at 900.
test.each<[string, Parameters<typeof getRuns>[0], number[], string[]]>([
  ['debounce', run => debounce(run), [0, 100, 200], ['200 at 500']],
  [
    'debounce with a leading run',
    run => debounce(run, 300, { leading: true, trailing: false }),
    [0, 100, 900],
    ['0 at 0', '900 at 900'],
  ],
  [
    'debounce with a maximum wait',
    run => debounce(run, 300, { maxWait: 500 }),
    [0, 200, 400, 600],
    ['400 at 500', '600 at 900'],
  ],
  ['throttle', run => throttle(run, 1000), [0, 100, 300, 1100], ['0 at 0', '300 at 1000', '1100 at 2000']],
  [
    'throttle without a trailing run',
    run => throttle(run, 1000, { trailing: false }),
    [0, 100, 1100],
    ['0 at 0', '1100 at 1100'],
  ],
  ['throttle without a leading run', run => throttle(run, 1000, { leading: false }), [0, 100], ['100 at 1000']],
])('%s', (_, limit, calls, runs) => {
  expect(getRuns(limit, calls)).toEqual(runs);
});

test('useSkipFirst runs the effect on changes, but not on mount', () => {
  const effect = jest.fn();
  const { rerender } = renderHook(({ id }) => useSkipFirst(() => effect(id), [id]), { initialProps: { id: 1 } });
  rerender({ id: 1 });
  // Checked after a second render with an equal `id`, so it covers both the mount and an unchanged
  // dependency.
  expect(effect).not.toHaveBeenCalled();
  rerender({ id: 2 });
  expect(effect.mock.calls).toEqual([[2]]);
});
