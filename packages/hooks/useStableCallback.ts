import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * Returns a function that calls the `latest` callback but stays the same on each render. So effects can depend on it
 * without running again. Don't call it while rendering.
 */
export function useStableCallback<Args extends unknown[], Result>(latest: (...args: Args) => Result) {
  const current = useRef(latest);
  useInsertionEffect(() => {
    current.current = latest;
  });
  // React Compiler usually makes `useCallback` unnecessary. It is used because callers rely on a function that never
  // changes.
  return useCallback((...args: Args) => current.current(...args), []);
}
