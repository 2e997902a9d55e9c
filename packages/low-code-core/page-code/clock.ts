/** Milliseconds for which a page's code may keep everything else waiting. */
const longestRun = 2000;

/** After one run that took too long the others of the same moment, such as those of the page's texts, still get their time. */
const mostLongRuns = 3;

/** The time that the code of one page takes, which is counted while nothing but that code runs. */
export function createClock(onLate: () => void) {
  let [hasEnded, isLate, isInside] = [false, false, false];
  let [steps, spent, longRuns] = [0, 0, 0];
  /** When time was last counted; undefined until page code has run for a while since the app last took its turn. */
  let last: number | undefined;

  function startAnew() {
    last = undefined;
    isLate = false;
    spent = longRuns = 0;
  }

  function stop(): never {
    throw new Error(hasEnded ? 'The page has been closed' : 'The page took too long');
  }

  return {
    /** For each function, and each turn of a loop. */
    keepGoing() {
      if (isLate || hasEnded) stop();
      // Asking for the time takes longer than most steps.
      if (++steps % 64) return;
      const now = Date.now();
      if (last === undefined) setTimeout(startAnew, 0);
      else spent += now - last;
      last = now;
      if (spent <= longestRun) return;
      isLate = true;
      if (!longRuns++) onLate();
      stop();
    },
    /** Runs page code for the app. */
    run<Result>(code: () => Result): Result {
      if (hasEnded) stop();
      if (isInside) return code();
      isInside = true;
      if (last !== undefined) last = Date.now();
      try {
        return code();
      } finally {
        isInside = false;
        if (isLate && longRuns < mostLongRuns) {
          isLate = false;
          spent = 0;
        }
      }
    },
    end() {
      hasEnded = true;
    },
  };
}
