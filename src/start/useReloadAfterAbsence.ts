import { hasNoResponse } from '@pelloq/http/core';
import { useToken } from '@pelloq/http/session';
import { reloadRecords } from '@pelloq/http/writes';
import { getAppLifecycleState, onAppLifecycleChange } from '@pelloq/platform/system';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Milliseconds in the background after which everything on the screen is reloaded. */
const LONG_ABSENCE = 180_000;

/** Milliseconds before each retry. A phone often wakes up before its network does. */
const FIRST_RETRIES = [2_000, 5_000];
const RETRY_INTERVAL = 15_000;

/**
 * Reloads the data on the screen when the user returns after a long absence. After a start without a network, retries
 * until there is one. Shows no errors, because the user hasn't requested these reloads.
 */
export function useReloadAfterAbsence() {
  const { token } = useToken();
  const loadUser = signedInUser.useLoad();
  const isOutdated = useRef(false);
  const retryTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  /**
   * Reloads the user's profile first, and all other data only if that has succeeded. Without a network, each of the
   * other requests could show an error.
   */
  const catchUp = useEffectEvent(async (attempt: number) => {
    if (!token) return;
    const failure = await loadUser().then(
      () => undefined,
      (error: unknown) => error,
    );
    if (failure) {
      isOutdated.current = true;
      clearTimeout(retryTimer.current);
      if (hasNoResponse(failure) && getAppLifecycleState() === 'active')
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
    // Initially infinite, because phones also report the active state at the start, when the user wasn't absent.
    let leftAt = Number.POSITIVE_INFINITY;
    return onAppLifecycleChange(state => {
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
