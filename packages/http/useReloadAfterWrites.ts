import { useIsVisible, useStableCallback } from '@pelloq/hooks';
import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { getServerWriteCount, subscribeToRecordReloads } from './writes';

/**
 * Returns how many changes of server data have been announced since the app started. Re-renders the caller after each
 * one.
 */
export const useServerWriteCount = () => useSyncExternalStore(subscribeToRecordReloads, getServerWriteCount);

export type ReloadOptions = {
  /** Whether to reload each time the user comes back, for records that other people change too. */
  onFocus?: boolean;
};

/**
 * Calls `reload` when loaded records may be outdated, such as after the app has changed data on the server. If the
 * caller isn't visible at that time, `reload` is called when the user comes back. Paged lists and `useDetailLoader`
 * already use this hook.
 *
 * Returns a function that reloads at the user's request. Only then is `isByUser` true.
 */
export function useReloadAfterWrites<Result>(
  reload: (isByUser: boolean) => Result,
  { onFocus = false }: ReloadOptions = {},
) {
  const isInSight = useIsVisible();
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
      subscribeToRecordReloads(() => {
        isOutdated.current = true;
        reloadIfOutdated();
      }),
    [],
  );

  useEffect(() => {
    // If `onFocus` is set, hidden records count as outdated, so that they are reloaded when the user comes back.
    if (!isInSight) isOutdated.current ||= onFocus;
    // When a form closes, its write may be reported a moment later. Waiting for this report avoids reloading twice.
    const timer = setTimeout(reloadIfOutdated);
    return () => clearTimeout(timer);
  }, [isInSight, onFocus]);

  // A caller may request a reload right after its own write. That write has already started a reload, which is reused.
  return useStableCallback(() => (justStarted.current ? justStarted.current.result : reload(true)));
}
