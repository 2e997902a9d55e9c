import { hasNoResponse } from '@pelloq/http/core';
import { useToken } from '@pelloq/http/session';
import { reloadRecords } from '@pelloq/http/writes';
import { getAppState, onAppStateChange } from '@pelloq/platform/system';
import { userRecord } from '@pelloq/records/user-record';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Milliseconds in the background after which everything on the screen is reloaded. */
const LONG_ABSENCE = 180_000;

/** Milliseconds before each retry. A phone often wakes up before its network does. */
const FIRST_RETRIES = [2_000, 5_000];
const RETRY_INTERVAL = 15_000;

/**
 * Reloads everything on the screen after a long absence, and after a start without a network as soon as there is one.
 * The user hasn't requested this, so failures aren't shown.
 */
export function useCatchUp() {
  const { token } = useToken();
  const loadUser = userRecord.useLoad();
  const isOutdated = useRef(false);
  const retryTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  /** Reloads the records only after the user's profile has loaded. Without a network, each of them could show an error. */
  const catchUp = useEffectEvent(async (attempt: number) => {
    if (!token) return;
    const failure = await loadUser().then(
      () => undefined,
      (error: unknown) => error,
    );
    if (failure) {
      isOutdated.current = true;
      clearTimeout(retryTimer.current);
      if (hasNoResponse(failure) && getAppState() === 'active')
        retryTimer.current = setTimeout(() => catchUp(attempt + 1), FIRST_RETRIES[attempt] ?? RETRY_INTERVAL);
    } else if (isOutdated.current) {
      isOutdated.current = false;
      reloadRecords();
    }
  });

  useEffect(() => {
    isOutdated.current = false;
    if (token) catchUp(0);
  }, [token]);

  useEffect(() => {
    // Phones also report the active state right after the start.
    let leftAt = Number.POSITIVE_INFINITY;
    return onAppStateChange(state => {
      clearTimeout(retryTimer.current);
      if (state !== 'active') {
        leftAt = Date.now();
        return;
      }
      isOutdated.current ||= Date.now() - leftAt > LONG_ABSENCE;
      if (isOutdated.current) catchUp(0);
    });
  }, []);
}
