import { currentSecond, useSecondsUntil } from '@pelloq/ui-kit/countdown';
import { useState } from 'react';

/** Counts whole seconds down to 0. Each start begins anew; before the first one the whole length shows. */
export function useCountDown(seconds?: number) {
  const length = seconds || 60;
  const [end, setEnd] = useState<number>();
  const left = useSecondsUntil(end ?? 0);

  return {
    countDown: end === undefined ? length : left,
    startCountDown: () => setEnd(currentSecond() + length),
  };
}
