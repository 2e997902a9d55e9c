import type { Dayjs } from 'dayjs';
import { isGTE } from './days';

export type Period = { start?: Dayjs; end?: Dayjs };

type PeriodRules = {
  /** Used as the start of the range until the user has selected one. */
  reference: Dayjs;
  /** Whether a press on a day before the start selects the range from that day to the start. */
  canReverse: boolean;
  /** Maximum number of days between the start and the end. */
  maxDays?: number;
};

/** Returns the selected range after a press on `day`. Returns the same object if nothing changes. */
export function getPeriodAfterPress(period: Period, day: Dayjs, { reference, canReverse, maxDays }: PeriodRules) {
  const { start = reference, end } = period;
  const distance = Math.abs(day.startOf('day').diff(start.startOf('day'), 'day'));
  if (maxDays && distance > maxDays) return 'tooLong';

  if (end) return { start: day };
  if (isGTE(day, start)) return { start, end: day };
  return canReverse ? { start: day, end: start } : period;
}

/** Returns the selected days after a press on `day`, which selects or deselects it. */
export function toggleDay(days: string[], day: string, maxDays?: number) {
  if (days.includes(day)) return days.filter(other => other !== day);
  return maxDays && days.length >= maxDays ? 'tooMany' : [...days, day];
}
