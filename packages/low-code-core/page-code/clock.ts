/** Milliseconds for which a page's code may keep everything else waiting. */
const maxRunTime = 2000;

/** After one run that took too long the others of the same moment, such as those of the page's texts, still get their time. */
const maxLongRuns = 3;

/** The time that the code of one page takes, which is counted while nothing but that code runs. */
export function createClock(onTimeout: () => void) {
  let [hasEnded, isTimedOut, isRunning] = [false, false, false];
  let [steps, spent, longRuns] = [0, 0, 0];
  /** When time was last counted; undefined until page code has run for a while since the app last took its turn. */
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
    /** For each function, and each turn of a loop. */
    checkTime() {
      if (isTimedOut || hasEnded) stop();
      // Asking for the time takes longer than most steps.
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
    /** Runs page code for the app. */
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
