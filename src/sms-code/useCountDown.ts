import { startBackgroundTimer } from '@pelloq/platform/background-timer';
import { useEffect, useRef, useState } from 'react';

/** Counts whole seconds down to 0. Each start begins anew; the countdown ends with its screen. */
export function useCountDown(seconds?: number) {
  const length = seconds || 60;
  const [countDown, setCountDown] = useState(length);
  const stop = useRef(() => {});

  useEffect(() => () => stop.current(), []);

  function startCountDown() {
    stop.current();
    let left = length;
    setCountDown(left);
    stop.current = startBackgroundTimer(() => {
      left -= 1;
      setCountDown(left);
      if (left <= 0) stop.current();
    }, 1000);
  }

  return { countDown, startCountDown };
}
