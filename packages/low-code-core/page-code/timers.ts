type Timer = ReturnType<typeof setTimeout>;

/** The timers of one page, which stop nothing but each other, and end with it. */
export function createTimers() {
  const running = new Set<Timer>();
  let hasEnded = false;

  /** Takes functions only: a text would run unguarded. What fails later fails in silence, like all page code. */
  const starter =
    (start: (run: () => void, delay?: number) => Timer, isRepeated = false) =>
    (run: unknown, delay?: number, ...args: unknown[]) => {
      if (typeof run !== 'function') throw new TypeError('A timer of page code takes a function');
      if (hasEnded) return undefined;
      const timer = start(() => {
        if (!isRepeated) running.delete(timer);
        try {
          run(...args);
        } catch {}
      }, delay);
      running.add(timer);
      return timer;
    };
  const stop = (timer: unknown) => {
    if (running.delete(timer as Timer)) clearTimeout(timer as Timer);
  };
  return {
    functions: {
      setTimeout: starter(setTimeout),
      setInterval: starter(setInterval, true),
      clearTimeout: stop,
      clearInterval: stop,
    },
    end() {
      hasEnded = true;
      running.forEach(stop);
    },
  };
}
