import { useStableCallback } from '@pelloq/hooks';
import { useEffect, useRef } from 'react';

type Run<Args extends unknown[], Result> = (...args: Args) => Promise<Result>;

/** Returns a debounced function, which runs `wait` milliseconds after the last of several quick calls. */
export function useDebounce<Args extends unknown[], Result>(wait: number, run: Run<Args, Result>) {
  return useDelayedCall(wait, run, () => wait);
}

/** Returns a throttled function, which runs at once and then at most once every `wait` milliseconds. */
export function useThrottle<Args extends unknown[], Result>(wait: number, run: Run<Args, Result>) {
  return useDelayedCall(wait, run, sinceLastStart => wait - sinceLastStart);
}

type DelayedCall<Result> = {
  promise: Promise<Result>;
  resolve: (result: Promise<Result>) => void;
};

/** Returns a function that delays its calls. A new call replaces a delayed one, and both return the same result. */
function useDelayedCall<Args extends unknown[], Result>(
  wait: number,
  run: Run<Args, Result>,
  delay: (sinceLastStart: number) => number,
): Run<Args, Result> {
  const latest = useStableCallback(run);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastStart = useRef(Number.NEGATIVE_INFINITY);
  const pending = useRef<DelayedCall<Result>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const delayed = useStableCallback((...args: Args) => {
    const call = pending.current ?? createDelayedCall<Result>();
    const start = () => {
      pending.current = undefined;
      lastStart.current = performance.now();
      call.resolve(latest(...args));
    };
    pending.current = call;
    clearTimeout(timer.current);
    const ms = delay(performance.now() - lastStart.current);
    if (ms > 0) timer.current = setTimeout(start, ms);
    else start();
    return call.promise;
  });

  return wait > 0 ? delayed : run;
}

function createDelayedCall<Result>(): DelayedCall<Result> {
  let resolve: DelayedCall<Result>['resolve'] = () => undefined;
  const promise = new Promise<Result>(settle => {
    resolve = settle;
  });
  return { promise, resolve };
}
