/** Maximum time in milliseconds for which the code of a page may block the app. */
const maxRunTime = 2000;

/** Number of timeouts within one event-loop task after which the page's code is blocked until the next task. */
const maxLongRuns = 3;

/** Limits how long the code of one page can run within one event-loop task. */
export function createPageTimeLimit(onTimeout: () => void) {
  let [hasEnded, isTimedOut, isRunning] = [false, false, false];
  let [steps, spent, longRuns] = [0, 0, 0];
  /** Time of the last check in this event-loop task. Undefined before the first one. */
  let lastCheck: number | undefined;

  function resetTime() {
    lastCheck = undefined;
    isTimedOut = false;
    spent = longRuns = 0;
  }

  function stop(): never {
    throw new Error(hasEnded ? 'The page has been closed' : 'The page took too long');
  }

  return {
    /**
     * Throws if page code has exceeded its time limit or the page has closed. Called in each function and loop
     * iteration.
     */
    checkTime() {
      if (isTimedOut || hasEnded) stop();
      // Checks the clock only on every 64th call, since `Date.now` is slower than most statements of page code.
      if (++steps % 64) return;
      const now = Date.now();
      if (lastCheck === undefined) setTimeout(resetTime, 0);
      else spent += now - lastCheck;
      lastCheck = now;
      if (spent <= maxRunTime) return;
      isTimedOut = true;
      if (!longRuns++) onTimeout();
      stop();
    },
    /** Runs page code with the time limit. The app must use this for every call of page code. */
    run<Result>(code: () => Result): Result {
      if (hasEnded) stop();
      if (isRunning) return code();
      isRunning = true;
      if (lastCheck !== undefined) lastCheck = Date.now();
      try {
        return code();
      } finally {
        isRunning = false;
        if (isTimedOut && longRuns < maxLongRuns) {
          isTimedOut = false;
          spent = 0;
        }
      }
    },
    end() {
      hasEnded = true;
    },
  };
}
