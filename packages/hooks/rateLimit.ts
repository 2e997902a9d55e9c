export type Limited<Args extends unknown[]> = ((...args: Args) => void) & {
  /** Drops the call that still waits. */
  cancel: () => void;
};

export type ThrottleOption = { leading?: boolean; trailing?: boolean };
export type DebounceOption = ThrottleOption & { maxWait?: number };

/** Runs once per burst of calls, `wait` milliseconds after its last one, with that call's arguments. */
export function debounce<Args extends unknown[]>(
  run: (...args: Args) => void,
  wait = 300,
  { leading = false, trailing = true, maxWait }: DebounceOption = {},
): Limited<Args> {
  let pause: ReturnType<typeof setTimeout> | undefined;
  let longest: ReturnType<typeof setTimeout> | undefined;
  let waiting: Args | undefined;

  function cancel() {
    clearTimeout(pause);
    clearTimeout(longest);
    pause = longest = waiting = undefined;
  }

  function endBurst() {
    const args = waiting;
    cancel();
    if (args && trailing) run(...args);
  }

  function limited(...args: Args) {
    const runsNow = leading && pause === undefined;
    if (!runsNow) waiting = args;
    clearTimeout(pause);
    pause = setTimeout(endBurst, wait);
    if (maxWait !== undefined) longest ??= setTimeout(endBurst, maxWait);
    if (runsNow) run(...args);
  }

  return Object.assign(limited, { cancel });
}

/** Runs at most once per `wait` milliseconds: at the first call, and at the end for the calls that came meanwhile. */
export function throttle<Args extends unknown[]>(
  run: (...args: Args) => void,
  wait: number,
  { leading = true, trailing = true }: ThrottleOption = {},
): Limited<Args> {
  let pause: ReturnType<typeof setTimeout> | undefined;
  let waiting: Args | undefined;

  function cancel() {
    clearTimeout(pause);
    pause = waiting = undefined;
  }

  function endPause() {
    const args = waiting;
    cancel();
    if (!args || !trailing) return;
    pause = setTimeout(endPause, wait);
    run(...args);
  }

  function limited(...args: Args) {
    if (pause !== undefined || !leading) waiting = args;
    if (pause !== undefined) return;
    pause = setTimeout(endPause, wait);
    if (leading) run(...args);
  }

  return Object.assign(limited, { cancel });
}
