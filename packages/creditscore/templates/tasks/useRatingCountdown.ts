import { currentSecond, eachSecondUntil } from '@pelloq/ui-kit/countdown';
import { useSyncExternalStore } from 'react';

const OVER = -1;

/** What a card tells of the time left for a rating. It changes by the hour, so the seconds between draw nothing. */
export function useRatingCountdown(deadline?: number) {
  const end = deadline === undefined ? undefined : Math.floor(deadline / 1000);
  const hoursLeft = useSyncExternalStore(
    show => (end === undefined ? ignore : eachSecondUntil(end, show)),
    () => (end === undefined ? undefined : shownHours(end - currentSecond())),
  );

  if (hoursLeft === undefined) return { completed: false };
  if (hoursLeft === OVER) return { completed: true };
  return { completed: false, left: { days: Math.floor(hoursLeft / 24), hours: hoursLeft % 24 } };
}

const ignore = () => {};

/** Whole hours; the last one of a day counts as one until its last minute. */
export function shownHours(seconds: number) {
  if (seconds <= 0) return OVER;
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  return hours % 24 === 0 && minutes > 0 ? hours + 1 : hours;
}
