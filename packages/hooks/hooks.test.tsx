import { renderHook } from '@testing-library/react';
import { debounce, throttle, useSkipFirst } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Calls `limited` with each time of `calls` as its argument and tells what ran when. */
function runsOf(limit: (run: (call: number) => void) => (call: number) => void, calls: number[]) {
  const runs: string[] = [];
  const start = Date.now();
  const limited = limit(call => runs.push(`${call} at ${Date.now() - start}`));
  for (const time of calls) setTimeout(() => limited(time), time);
  jest.runAllTimers();
  return runs;
}

test.each<[string, Parameters<typeof runsOf>[0], number[], string[]]>([
  ['debounce', run => debounce(run), [0, 100, 200], ['200 at 500']],
  [
    'debounce at the start',
    run => debounce(run, 300, { leading: true, trailing: false }),
    [0, 100, 900],
    ['0 at 0', '900 at 900'],
  ],
  [
    'debounce with a longest wait',
    run => debounce(run, 300, { maxWait: 500 }),
    [0, 200, 400, 600],
    ['400 at 500', '600 at 900'],
  ],
  ['throttle', run => throttle(run, 1000), [0, 100, 300, 1100], ['0 at 0', '300 at 1000', '1100 at 2000']],
  [
    'throttle at the start',
    run => throttle(run, 1000, { trailing: false }),
    [0, 100, 1100],
    ['0 at 0', '1100 at 1100'],
  ],
  ['throttle at the end', run => throttle(run, 1000, { leading: false }), [0, 100], ['100 at 1000']],
])('%s', (_, limit, calls, runs) => {
  expect(runsOf(limit, calls)).toEqual(runs);
});

test('the first display runs no skipped effect', () => {
  const effect = jest.fn();
  const { rerender } = renderHook(({ id }) => useSkipFirst(() => effect(id), [id]), { initialProps: { id: 1 } });
  rerender({ id: 1 });
  expect(effect).not.toHaveBeenCalled();
  rerender({ id: 2 });
  expect(effect.mock.calls).toEqual([[2]]);
});
