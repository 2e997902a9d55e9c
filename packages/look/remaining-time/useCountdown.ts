import { splitSeconds, type TimeParts, useFormattedTimeUntil } from '@pelloq/ui-kit/countdown';
import { parseServerDate } from '../date';

export type CountdownTime = TimeParts;

export type Deadline = string | number | null;

/**
 * Passes the seconds left until a deadline to `select` and returns the result. Re-renders only when the result changes.
 * The seconds are 0 after the deadline or without one.
 */
export function useValueFromTimeLeft<Selected extends string | number | boolean>(
  deadline: Deadline | undefined,
  select: (seconds: number) => Selected,
) {
  const end = deadline ? Math.floor(parseServerDate(deadline).valueOf() / 1000) : 0;
  return useFormattedTimeUntil(end || 0, select);
}

/** Returns whether a deadline is in the future. Re-renders once it has passed. */
export const useIsBeforeDeadline = (deadline?: Deadline) => useValueFromTimeLeft(deadline, seconds => seconds > 0);

/** Returns the time left until a deadline, updated every second. Undefined after the deadline or without one. */
export function useCountdown(deadline?: Deadline): CountdownTime | undefined {
  const left = useValueFromTimeLeft(deadline, seconds => seconds);
  return left > 0 ? splitSeconds(left) : undefined;
}
