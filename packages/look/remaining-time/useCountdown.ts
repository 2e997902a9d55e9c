import { splitSeconds, type TimeParts, useSecondsUntil } from '@pelloq/ui-kit/countdown';
import { useIsFocused } from '@react-navigation/native';
import { momentOf } from '../date';

export type CountdownTime = TimeParts;

/** The time left until a deadline, second by second; nothing once it has passed or when there is none. */
export function useCountdown(deadline?: string | number | null): CountdownTime | undefined {
  const end = deadline ? Math.floor(momentOf(deadline).valueOf() / 1000) || 0 : 0;
  // Under another screen it stands still; coming back draws it anew.
  const isFocused = useIsFocused();
  const left = useSecondsUntil(end, !isFocused);
  return left > 0 ? splitSeconds(left) : undefined;
}
