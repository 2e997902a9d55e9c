import { useInSight } from '@pelloq/hooks';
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
 * does again. Paged lists and `useDetailLoader` do so by themselves.
 */
export function useFollowWrites(reload: () => unknown, { onFocus = false }: FollowOptions = {}) {
  const isInSight = useInSight();
  const isOutdated = useRef(false);

  const follow = useEffectEvent((hasChanged: boolean) => {
    isOutdated.current ||= hasChanged;
    if (!isInSight || !isOutdated.current) return;
    isOutdated.current = false;
    void reload();
  });

  useEffect(() => {
    const followWrite = () => follow(true);
    followers.add(followWrite);
    return () => void followers.delete(followWrite);
  }, []);

  useEffect(() => follow(!isInSight && onFocus), [isInSight, onFocus]);
}
