import { useInSight } from '@pelloq/hooks';
import { useSyncExternalStore } from 'react';

/** All countdowns turn together, with the seconds of the clock. */
type Countdown = { end: number; show: () => void };

const running = new Set<Countdown>();
let timer: ReturnType<typeof setTimeout> | undefined;

export const currentSecond = () => Math.floor(Date.now() / 1000);

/** Calls `show` at each new second, the last time when the second `end` has come. Gives the function that ends it. */
function eachSecondUntil(end: number, show: () => void) {
  const countdown = { end, show };
  if (end > currentSecond()) running.add(countdown);
  wait();

  return () => {
    running.delete(countdown);
    wait();
  };
}

function wait() {
  if (running.size > 0) {
    timer ??= setTimeout(tick, 1000 - (Date.now() % 1000));
  } else {
    clearTimeout(timer);
    timer = undefined;
  }
}

function tick() {
  timer = undefined;
  const now = currentSecond();
  for (const countdown of running) {
    if (countdown.end <= now) running.delete(countdown);
    countdown.show();
  }
  wait();
}

/**
 * What `tell` makes of the seconds left until `end`: drawn anew only when it tells something else, and while the user can
 * see it.
 */
export function useTimeUntil<Told extends string | number | boolean>(end: number, tell: (seconds: number) => Told) {
  const isInSight = useInSight();
  return useSyncExternalStore(
    show => (isInSight ? eachSecondUntil(end, show) : ignore),
    () => tell(Math.max(0, end - currentSecond())),
  );
}

export const useSecondsUntil = (end: number) => useTimeUntil(end, seconds => seconds);

const ignore = () => {};

export type TimeParts = { day: number; hour: string; minute: string; second: string };

export function splitSeconds(seconds: number): TimeParts {
  const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');
  return {
    day: Math.floor(seconds / 86_400),
    hour: twoDigits((seconds % 86_400) / 3600),
    minute: twoDigits((seconds % 3600) / 60),
    second: twoDigits(seconds % 60),
  };
}
