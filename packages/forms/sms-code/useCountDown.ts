import { currentSecond, useSecondsUntil } from '@pelloq/ui-kit/countdown';
import { useState } from 'react';

/** Counts down to 0 in seconds. `startCountDown` starts or restarts it; before that, it returns the full duration. */
export function useCountDown(seconds?: number) {
  const duration = seconds || 60;
  const [end, setEnd] = useState<number>();
  const left = useSecondsUntil(end ?? 0);

  return {
    countDown: end === undefined ? duration : left,
    startCountDown: () => setEnd(currentSecond() + duration),
  };
}
