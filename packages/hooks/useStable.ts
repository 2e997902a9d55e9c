import { useCallback, useInsertionEffect, useRef } from 'react';

/** A function that stays the same and does what the one given last would do; not to be called while rendering. */
export function useStable<Args extends unknown[], Result>(latest: (...args: Args) => Result) {
  const current = useRef(latest);
  useInsertionEffect(() => {
    current.current = latest;
  });
  // By hand, since screens put the function into the dependencies of their effects.
  return useCallback((...args: Args) => current.current(...args), []);
}
