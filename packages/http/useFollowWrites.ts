import { useInSight, useStable } from '@pelloq/hooks';
import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { countWrites, subscribe } from './writes';

export const useWriteCount = () => useSyncExternalStore(subscribe, countWrites);

export type FollowOptions = {
  /** Whether others change the records too, so that they are loaded anew each time the user comes back to them. */
  onFocus?: boolean;
};

/**
 * Loads records anew when something has been written: at once while the user sees them, otherwise a single time when he
 * does again. Paged lists and `useDetailLoader` do so by themselves. Gives `reload` as a function for other occasions; only
 * then `isAsked`.
 */
export function useFollowWrites<Result>(reload: (isAsked: boolean) => Result, { onFocus = false }: FollowOptions = {}) {
  const isInSight = useInSight();
  const isOutdated = useRef(false);
  const justBegun = useRef<{ result: Result }>(null);

  const follow = useEffectEvent(() => {
    if (!isInSight || !isOutdated.current) return;
    isOutdated.current = false;
    justBegun.current = { result: reload(false) };
    setTimeout(() => {
      justBegun.current = null;
    });
  });

  useEffect(
    () =>
      subscribe(() => {
        isOutdated.current = true;
        follow();
      }),
    [],
  );

  useEffect(() => {
    if (!isInSight) isOutdated.current ||= onFocus;
    // A form that closes once it is written leads back here before it tells of the write: one load answers both.
    const timer = setTimeout(follow);
    return () => clearTimeout(timer);
  }, [isInSight, onFocus]);

  // Who loads anew after a write of his own gets what that has just begun.
  return useStable(() => (justBegun.current ? justBegun.current.result : reload(true)));
}
