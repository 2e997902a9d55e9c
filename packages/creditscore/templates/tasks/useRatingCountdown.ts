import { useTimeUntil } from '@pelloq/ui-kit/countdown';

const OVER = -1;

/** What a card tells of the time left for a rating. */
export function useRatingCountdown(deadline?: number) {
  const hoursLeft = useTimeUntil(Math.floor((deadline ?? 0) / 1000), shownHours);
  if (deadline === undefined) return { completed: false };
  if (hoursLeft === OVER) return { completed: true };
  return { completed: false, left: { days: Math.floor(hoursLeft / 24), hours: hoursLeft % 24 } };
}

/** Whole hours; the last one of a day counts as one until its last minute. */
export function shownHours(seconds: number) {
  if (seconds <= 0) return OVER;
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  return hours % 24 === 0 && minutes > 0 ? hours + 1 : hours;
}
