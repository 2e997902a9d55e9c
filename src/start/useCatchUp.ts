import { isUnanswered } from '@pelloq/http/core';
import { useToken } from '@pelloq/http/session';
import { reloadRecords } from '@pelloq/http/writes';
import { onAppStateChange } from '@pelloq/platform/system';
import { userRecord } from '@pelloq/records/user-record';
import { useEffect, useEffectEvent, useRef } from 'react';

const longAway = 180_000;
/** Between the attempts: a phone often wakes before its network does. */
const pauses = [2_000, 5_000, 15_000];

/**
 * Brings what the user sees up to date when he comes back after long, or has started the app without a network. He hasn't
 * asked for it, so he hears of no failure.
 */
export function useCatchUp() {
  const { token } = useToken();
  const loadUser = userRecord.useLoad();
  // A phone also tells that the app is active when it has just started.
  const leftAt = useRef(Number.POSITIVE_INFINITY);
  const isBehind = useRef(false);
  const nextAttempt = useRef<ReturnType<typeof setTimeout>>(undefined);

  const catchUp = useEffectEvent(async (attempt: number) => {
    if (!token) return;
    try {
      await loadUser();
      const isLate = isBehind.current;
      isBehind.current = false;
      // Only now that the services can be reached: what fails to load anew may tell so.
      if (isLate) reloadRecords();
    } catch (failure) {
      isBehind.current = true;
      clearTimeout(nextAttempt.current);
      if (isUnanswered(failure) && attempt < pauses.length)
        nextAttempt.current = setTimeout(() => catchUp(attempt + 1), pauses[attempt]);
    }
  });
  useEffect(() => {
    isBehind.current = false;
    if (token) catchUp(0);
  }, [token]);

  const follow = useEffectEvent((state: string) => {
    clearTimeout(nextAttempt.current);
    if (state !== 'active') leftAt.current = Date.now();
    else {
      isBehind.current ||= Date.now() - leftAt.current > longAway;
      if (isBehind.current) catchUp(0);
    }
  });
  useEffect(() => onAppStateChange(state => follow(state)), []);
}
