import { useInSight, useStable } from '@pelloq/hooks';
import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { getWriteCount, subscribeToWrites } from './writes';

/** Number of writes since the start. Re-renders the caller after each one. */
export const useWriteCount = () => useSyncExternalStore(subscribeToWrites, getWriteCount);

export type ReloadOptions = {
  /** Whether to reload each time the user comes back, for records that other people change too. */
  onFocus?: boolean;
};

/**
 * Calls `reload` after each write: at once while the caller is visible, otherwise when the user comes back. Paged lists and
 * `useDetailLoader` already do this.
 *
 * The returned function reloads at the user's request; only then `isByUser` is true.
 */
export function useFollowWrites<Result>(
  reload: (isByUser: boolean) => Result,
  { onFocus = false }: ReloadOptions = {},
) {
  const isInSight = useInSight();
  const isOutdated = useRef(false);
  const justStarted = useRef<{ result: Result }>(null);

  const reloadIfOutdated = useEffectEvent(() => {
    if (!isInSight || !isOutdated.current) return;
    isOutdated.current = false;
    justStarted.current = { result: reload(false) };
    setTimeout(() => {
      justStarted.current = null;
    });
  });

  useEffect(
    () =>
      subscribeToWrites(() => {
        isOutdated.current = true;
        reloadIfOutdated();
      }),
    [],
  );

  useEffect(() => {
    // With `onFocus`, hidden records count as outdated.
    if (!isInSight) isOutdated.current ||= onFocus;
    // A form can close just before its write is reported. Waiting for that avoids a second reload.
    const timer = setTimeout(reloadIfOutdated);
    return () => clearTimeout(timer);
  }, [isInSight, onFocus]);

  // After a write of its own, a caller reuses the reload that the write has just started.
  return useStable(() => (justStarted.current ? justStarted.current.result : reload(true)));
}
