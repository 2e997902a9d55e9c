import { useInSight } from '@pelloq/hooks';
import { useEffect, useState } from 'react';

const long = 200;

let shownSigns = 0;

/**
 * Whether a wait has lasted long enough to be shown: a sign that flashes up makes a quick screen look slow. One that
 * takes over from a wait whose sign is there goes on with it. Behind another screen nothing is shown.
 */
export function useLongWait(isAwaited = true) {
  const waiting = useInSight() && isAwaited;
  const [isLong, setLong] = useState(waiting && shownSigns > 0);
  const isShown = waiting && isLong;

  useEffect(() => {
    if (!waiting) return;
    const timer = setTimeout(() => setLong(true), long);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [waiting]);

  useEffect(() => {
    if (!isShown) return;
    shownSigns += 1;
    return () => {
      shownSigns -= 1;
    };
  }, [isShown]);

  return isShown;
}
