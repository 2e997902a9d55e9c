import { getCurrentUnixSeconds, useSecondsUntil } from '@pelloq/ui-kit/countdown';
import { useState } from 'react';

/**
 * Countdown in seconds, which stops at 0. `startCountDown` starts or restarts it. Before the first start, `countDown`
 * is the full duration.
 */
export function useCountDown(seconds?: number) {
  const duration = seconds || 60;
  const [end, setEnd] = useState<number>();
  const left = useSecondsUntil(end ?? 0);

  return {
    countDown: end === undefined ? duration : left,
    startCountDown: () => setEnd(getCurrentUnixSeconds() + duration),
  };
}
