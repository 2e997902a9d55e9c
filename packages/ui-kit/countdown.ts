import { useIsVisible } from '@pelloq/hooks';
import { useSyncExternalStore } from 'react';

/** Running countdown. All countdowns share one timer and tick together when the clock's second changes. */
type Countdown = { end: number; onTick: () => void };

const running = new Set<Countdown>();
let timer: ReturnType<typeof setTimeout> | undefined;

export const getCurrentUnixSeconds = () => Math.floor(Date.now() / 1000);

/** Calls `onTick` every second until the time `end`, in seconds since 1970. Returns a function that unsubscribes. */
function subscribeToSeconds(end: number, onTick: () => void) {
  const countdown = { end, onTick };
  if (end > getCurrentUnixSeconds()) running.add(countdown);
  updateTimer();

  return () => {
    running.delete(countdown);
    updateTimer();
  };
}

function updateTimer() {
  if (running.size > 0) {
    timer ??= setTimeout(tick, 1000 - (Date.now() % 1000));
  } else {
    clearTimeout(timer);
    timer = undefined;
  }
}

function tick() {
  timer = undefined;
  const now = getCurrentUnixSeconds();
  for (const countdown of running) {
    if (countdown.end <= now) running.delete(countdown);
    countdown.onTick();
  }
  updateTimer();
}

/**
 * Returns the result of `format`, called with the seconds left until `end`. The component re-renders only when this
 * result changes and while it is visible on screen.
 */
export function useFormattedTimeUntil<Result extends string | number | boolean>(
  end: number,
  format: (seconds: number) => Result,
) {
  const isInSight = useIsVisible();
  return useSyncExternalStore(
    onTick => (isInSight ? subscribeToSeconds(end, onTick) : unsubscribeNothing),
    () => format(Math.max(0, end - getCurrentUnixSeconds())),
  );
}

export const useSecondsUntil = (end: number) => useFormattedTimeUntil(end, seconds => seconds);

const unsubscribeNothing = () => {};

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
