import { splitSeconds, type TimeParts, useTimeUntil } from '@pelloq/ui-kit/countdown';
import { momentOf } from '../date';

export type CountdownTime = TimeParts;

export type Deadline = string | number | null;

/** What `tell` makes of the seconds left until a deadline; there are none once it has passed, or without one. */
export function useTimeLeft<Told extends string | number | boolean>(
  deadline: Deadline | undefined,
  tell: (seconds: number) => Told,
) {
  const end = deadline ? Math.floor(momentOf(deadline).valueOf() / 1000) : 0;
  return useTimeUntil(end || 0, tell);
}

/** Whether a deadline lies ahead, drawn anew once it has passed. */
export const useIsAhead = (deadline?: Deadline) => useTimeLeft(deadline, seconds => seconds > 0);

/** The time left until a deadline, second by second; nothing once it has passed or when there is none. */
export function useCountdown(deadline?: Deadline): CountdownTime | undefined {
  const left = useTimeLeft(deadline, seconds => seconds);
  return left > 0 ? splitSeconds(left) : undefined;
}
