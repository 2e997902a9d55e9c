import { useFormattedTimeUntil } from '@pelloq/ui-kit/countdown';

const EXPIRED = -1;

/** Returns the days and hours that are left for a rating, and whether its time has expired. */
export function useRatingCountdown(deadline?: number) {
  const hoursLeft = useFormattedTimeUntil(Math.floor((deadline ?? 0) / 1000), toRemainingHours);
  if (deadline === undefined) return { completed: false };
  if (hoursLeft === EXPIRED) return { completed: true };
  return { completed: false, left: { days: Math.floor(hoursLeft / 24), hours: hoursLeft % 24 } };
}

/**
 * Converts the remaining seconds to the hours to display, rounded down. A remaining time of whole days and some minutes
 * is rounded up instead, so 24 hours and 5 minutes become 25 hours.
 */
export function toRemainingHours(seconds: number) {
  if (seconds <= 0) return EXPIRED;
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  return hours % 24 === 0 && minutes > 0 ? hours + 1 : hours;
}
