/** Runs `fn` only on the first of several quick calls. Never runs it if `immediate` is false. */
export function debounce(fn: () => void, immediate: boolean, wait: number) {
  let waiting: ReturnType<typeof setTimeout> | undefined;
  return () => {
    if (immediate && waiting === undefined) fn();
    clearTimeout(waiting);
    waiting = setTimeout(() => {
      waiting = undefined;
    }, wait);
  };
}

/** Runs `fn` at most once every `wait` milliseconds. Calls that come too early return false. */
export function throttle(fn: () => void, immediate: boolean, wait: number) {
  let waiting = false;
  return () => {
    if (waiting) return false;
    if (immediate) fn();
    waiting = true;
    setTimeout(() => {
      waiting = false;
    }, wait);
  };
}

type Settled<Value> = { state: 'fulfilled'; value: Value } | { state: 'rejected'; reason: unknown };

export function PromiseAllSettled<Value>(promises: Promise<Value>[]): Promise<Settled<Value>[]> {
  return Promise.all(
    promises.map(promise =>
      promise.then(
        value => ({ state: 'fulfilled' as const, value }),
        reason => ({ state: 'rejected' as const, reason }),
      ),
    ),
  );
}
