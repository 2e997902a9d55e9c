import { useState } from 'react';
import { getCurrentUnixSeconds, splitSeconds, useSecondsUntil } from '../countdown';

/** Countdown that returns the remaining days, hours, minutes and seconds. */
export function useCountDown(seconds = 30) {
  const [end, setEnd] = useState(0);
  const left = useSecondsUntil(end);

  return {
    start: () => setEnd(getCurrentUnixSeconds() + seconds),
    stop: () => setEnd(0),
    time: splitSeconds(left),
  };
}
