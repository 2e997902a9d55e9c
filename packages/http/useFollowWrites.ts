import { useInSight, useStable } from '@pelloq/hooks';
import { useEffect, useEffectEvent, useRef } from 'react';

const followers = new Set<() => void>();

/** Tells whatever shows records that some have changed. `useWrite` does so by itself. */
export function announceWrite() {
  for (const follow of followers) follow();
}

export type FollowOptions = {
  /** Whether others change the records too, so that they are loaded anew each time the user comes back to them. */
  onFocus?: boolean;
};

/**
 * Loads records anew when something has been written: at once while the user sees them, otherwise a single time when he
 * does again. Paged lists and `useDetailLoader` do so by themselves. Gives `reload` as a function for other occasions.
 */
export function useFollowWrites<Result>(reload: () => Result, { onFocus = false }: FollowOptions = {}) {
  const isInSight = useInSight();
  const isOutdated = useRef(false);
  const justBegun = useRef<{ result: Result }>(null);

  // A form that closes once it is written leads back here and tells of the write in one go: one load answers both.
  const load = useStable(() => {
    if (justBegun.current) return justBegun.current.result;
    const result = reload();
    justBegun.current = { result };
    setTimeout(() => {
      justBegun.current = null;
    });
    return result;
  });

  const follow = useEffectEvent((hasChanged: boolean) => {
    isOutdated.current ||= hasChanged;
    if (!isInSight || !isOutdated.current) return;
    isOutdated.current = false;
    void load();
  });

  useEffect(() => {
    const followWrite = () => follow(true);
    followers.add(followWrite);
    return () => void followers.delete(followWrite);
  }, []);

  useEffect(() => follow(!isInSight && onFocus), [isInSight, onFocus]);

  return load;
}
