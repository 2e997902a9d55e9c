import { useIsFocused } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';
import { currentSecond, eachSecondUntil } from './secondTick';

export type CountdownTime = { day: number; hour: string; minute: string; second: string };

/** The time left until a deadline, second by second; nothing once it has passed or when there is none. */
export function useCountdown(deadline?: string | number | null): CountdownTime | undefined {
  const end = deadline ? Math.floor(dayjs(deadline).valueOf() / 1000) || 0 : 0;
  // Under another screen it stands still; coming back draws it anew.
  const isFocused = useIsFocused();
  const left = useSyncExternalStore(
    show => (isFocused ? eachSecondUntil(end, show) : ignore),
    () => Math.max(0, end - currentSecond()),
  );
  return left > 0 ? splitTime(left) : undefined;
}

const ignore = () => {};

function splitTime(seconds: number): CountdownTime {
  const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');
  return {
    day: Math.floor(seconds / 86_400),
    hour: twoDigits((seconds % 86_400) / 3600),
    minute: twoDigits((seconds % 3600) / 60),
    second: twoDigits(seconds % 60),
  };
}
