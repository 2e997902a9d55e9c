import { useStable } from '@pelloq/hooks';
import { useEffect, useRef } from 'react';

type Run<Args extends unknown[], Result> = (...args: Args) => Promise<Result>;

/** Runs `wait` milliseconds after the last call of a series. */
export function useDebounce<Args extends unknown[], Result>(wait: number, run: Run<Args, Result>) {
  return usePostponed(wait, run, () => wait);
}

/** Runs at once, and then at most once in `wait` milliseconds. */
export function useThrottle<Args extends unknown[], Result>(wait: number, run: Run<Args, Result>) {
  return usePostponed(wait, run, sinceLastStart => wait - sinceLastStart);
}

type Postponed<Result> = {
  promise: Promise<Result>;
  resolve: (result: Promise<Result>) => void;
};

/** A call that comes while another waits takes its place, and both get the same result. */
function usePostponed<Args extends unknown[], Result>(
  wait: number,
  run: Run<Args, Result>,
  delay: (sinceLastStart: number) => number,
): Run<Args, Result> {
  const latest = useStable(run);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastStart = useRef(Number.NEGATIVE_INFINITY);
  const waiting = useRef<Postponed<Result>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const postponed = useStable((...args: Args) => {
    const call = waiting.current ?? postpone<Result>();
    const start = () => {
      waiting.current = undefined;
      lastStart.current = performance.now();
      call.resolve(latest(...args));
    };
    waiting.current = call;
    clearTimeout(timer.current);
    const ms = delay(performance.now() - lastStart.current);
    if (ms > 0) timer.current = setTimeout(start, ms);
    else start();
    return call.promise;
  });

  return wait > 0 ? postponed : run;
}

function postpone<Result>(): Postponed<Result> {
  let resolve: Postponed<Result>['resolve'] = () => undefined;
  const promise = new Promise<Result>(settle => {
    resolve = settle;
  });
  return { promise, resolve };
}
