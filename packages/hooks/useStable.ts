import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * Returns a function that never changes and calls the `latest` callback. For dependencies of effects; don't call it while
 * rendering.
 */
export function useStable<Args extends unknown[], Result>(latest: (...args: Args) => Result) {
  const current = useRef(latest);
  useInsertionEffect(() => {
    current.current = latest;
  });
  // `useCallback` in spite of React Compiler, since callers rely on a function that never changes.
  return useCallback((...args: Args) => current.current(...args), []);
}
