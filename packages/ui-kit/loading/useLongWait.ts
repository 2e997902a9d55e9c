import { useEffect, useState } from 'react';

const long = 200;

/** Whether a wait has lasted long enough to be shown: a sign that flashes up makes a quick screen look slow. */
export function useLongWait(waiting = true) {
  const [isLong, setLong] = useState(false);

  useEffect(() => {
    if (!waiting) return;
    const timer = setTimeout(() => setLong(true), long);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [waiting]);

  return waiting && isLong;
}
