import { useInSight, useStable } from '@pelloq/hooks';
import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';

const followers = new Set<() => void>();

function subscribe(follow: () => void) {
  followers.add(follow);
  return () => void followers.delete(follow);
}

let writes = 0;

/** Tells whatever shows records that some have changed. `useWrite` does so by itself. */
export function announceWrite() {
  writes += 1;
  reloadRecords();
}

/**
 * Loads what is shown anew, while its rows can still be pressed: for when others may have changed some, or when presses on
 * what has changed stay right.
 */
export function reloadRecords() {
  for (const follow of followers) follow();
}

/** How often something has been written: what began to load at a lower count is out of date. */
export const countWrites = () => writes;

/** Asks once more when something has been written meanwhile: the answer may be from before. */
export async function askForLatest<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const before = writes;
  const answer = await ask();
  return before === writes ? answer : askForLatest(ask);
}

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
