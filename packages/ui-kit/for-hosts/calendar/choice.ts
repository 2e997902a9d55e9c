import type { Dayjs } from 'dayjs';
import { isGTE } from './days';

export type Period = { start?: Dayjs; end?: Dayjs };

type PeriodRules = {
  /** Stands for the start while none is chosen. */
  reference: Dayjs;
  /** Whether a day before the start may end the range, which is then turned round. */
  canReverse: boolean;
  /** Most days between the start and the end. */
  maxDays?: number;
};

/** The range after a press on a day; the same range when the press changes nothing. */
export function pressPeriod(period: Period, day: Dayjs, { reference, canReverse, maxDays }: PeriodRules) {
  const { start = reference, end } = period;
  const distance = Math.abs(day.startOf('day').diff(start.startOf('day'), 'day'));
  if (maxDays && distance > maxDays) return 'tooLong';

  if (end) return { start: day };
  if (isGTE(day, start)) return { start, end: day };
  return canReverse ? { start: day, end: start } : period;
}

/** The days after a press on one of them, or on another. */
export function pressDays(days: string[], day: string, maxDays?: number) {
  if (days.includes(day)) return days.filter(other => other !== day);
  return maxDays && days.length >= maxDays ? 'tooMany' : [...days, day];
}
