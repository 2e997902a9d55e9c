type Timer = ReturnType<typeof setTimeout>;

/** Creates the timer functions of one page. They can't clear the app's timers, and they stop when the page closes. */
export function createPageTimers() {
  const running = new Map<number, Timer>();
  let [count, hasEnded] = [0, false];

  /** Creates the page's version of `setTimeout` or `setInterval`, which ignores errors in callbacks. */
  const starter =
    (start: (run: () => void, delay?: number) => Timer, isRepeated = false) =>
    (run: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) => {
      if (hasEnded) return undefined;
      const id = ++count;
      const timer = start(() => {
        if (!isRepeated) running.delete(id);
        try {
          run(...args);
        } catch {}
      }, delay);
      running.set(id, timer);
      return id;
    };
  const stop = (id: unknown) => {
    const timer = running.get(id as number);
    if (running.delete(id as number)) clearTimeout(timer);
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
      for (const id of running.keys()) stop(id);
    },
  };
}
