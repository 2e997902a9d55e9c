import { getAppState } from '@pelloq/platform/system';
import { useEffect, useState } from 'react';

/** Counts down in days, hours, minutes and seconds. */
export function useCountDown(seconds = 30) {
  const [shownInForeground] = useState(() => getAppState() === 'active');
  const [endTime, setEndTime] = useState<number>();
  const [remaining, setRemaining] = useState(0);

  useEffect(() => {
    if (endTime === undefined || !shownInForeground) return;

    function update() {
      const left = Math.max(0, Math.round((Number(endTime) - Date.now()) / 1000));
      setRemaining(left);
      if (left === 0) setEndTime(undefined);
    }

    update();
    const timer = setInterval(update, 1000);
    return () => clearInterval(timer);
  }, [endTime, shownInForeground]);

  return {
    start: () => setEndTime(Date.now() + seconds * 1000),
    stop() {
      setEndTime(undefined);
      setRemaining(0);
    },
    time: {
      day: Math.floor(remaining / 86400),
      hour: twoDigits(Math.floor(remaining / 3600) % 24),
      minute: twoDigits(Math.floor(remaining / 60) % 60),
      second: twoDigits(remaining % 60),
    },
  };
}

function twoDigits(value: number) {
  return value < 10 ? `0${value}` : value;
}
