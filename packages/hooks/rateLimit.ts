export type RateLimited<Args extends unknown[]> = ((...args: Args) => void) & {
  /** Cancels the pending call. */
  cancel: () => void;
};

export type ThrottleOption = { leading?: boolean; trailing?: boolean };
export type DebounceOption = ThrottleOption & { maxWait?: number };

/**
 * Returns a function that delays `run` until `wait` milliseconds after the last of several calls, and passes on the
 * arguments of that call.
 */
export function debounce<Args extends unknown[]>(
  run: (...args: Args) => void,
  wait = 300,
  { leading = false, trailing = true, maxWait }: DebounceOption = {},
): RateLimited<Args> {
  let pause: ReturnType<typeof setTimeout> | undefined;
  let maxPause: ReturnType<typeof setTimeout> | undefined;
  let pendingArgs: Args | undefined;

  function cancel() {
    clearTimeout(pause);
    clearTimeout(maxPause);
    pause = maxPause = pendingArgs = undefined;
  }

  function endSeries() {
    const args = pendingArgs;
    cancel();
    if (args && trailing) run(...args);
  }

  function limited(...args: Args) {
    const runsNow = leading && pause === undefined;
    if (!runsNow) pendingArgs = args;
    clearTimeout(pause);
    pause = setTimeout(endSeries, wait);
    if (maxWait !== undefined) maxPause ??= setTimeout(endSeries, maxWait);
    if (runsNow) run(...args);
  }

  return Object.assign(limited, { cancel });
}

/**
 * Returns a function that calls `run` at most once per `wait` milliseconds: at the first call, and after the pause if
 * there were further calls.
 */
export function throttle<Args extends unknown[]>(
  run: (...args: Args) => void,
  wait: number,
  { leading = true, trailing = true }: ThrottleOption = {},
): RateLimited<Args> {
  let pause: ReturnType<typeof setTimeout> | undefined;
  let pendingArgs: Args | undefined;

  function cancel() {
    clearTimeout(pause);
    pause = pendingArgs = undefined;
  }

  function endPause() {
    const args = pendingArgs;
    cancel();
    if (!args || !trailing) return;
    pause = setTimeout(endPause, wait);
    run(...args);
  }

  function limited(...args: Args) {
    if (pause !== undefined || !leading) pendingArgs = args;
    if (pause !== undefined) return;
    pause = setTimeout(endPause, wait);
    if (leading) run(...args);
  }

  return Object.assign(limited, { cancel });
}
