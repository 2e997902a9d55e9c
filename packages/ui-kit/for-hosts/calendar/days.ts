import dayjs, { type Dayjs } from 'dayjs';

export type DateLike = string | number | Date | Dayjs;

/** Returns undefined for a missing or invalid date. */
export function parseDate(date?: DateLike | null) {
  const parsed = date ? dayjs(date) : undefined;
  return parsed?.isValid() ? parsed : undefined;
}

/** Formats a day as in the calendar's props and callbacks, such as "2027-01-31". */
export const formatDay = (day: Dayjs) => day.format('YYYY-MM-DD');

export const sameMonth = (one: Dayjs, other: Dayjs) => one.isSame(other, 'month');
export const sameDate = (one: Dayjs, other: Dayjs) => one.isSame(other, 'day');
export const isGTE = (one: Dayjs, other: Dayjs) => !one.isBefore(other, 'day');
export const isDateNotInTheRange = (earliest: Dayjs, latest: Dayjs, day: Dayjs) =>
  day.isBefore(earliest, 'day') || day.isAfter(latest, 'day');

/** Returns the days of all weeks that overlap the month. Weeks start on `firstWeekday`: 1 for Monday, 7 for Sunday. */
export function page(month: Dayjs, firstWeekday: 1 | 7) {
  const first = month.startOf('month');
  const before = (first.day() - firstWeekday + 7) % 7;
  const weeks = Math.ceil((before + first.daysInMonth()) / 7);
  return Array.from({ length: weeks * 7 }, (_, index) => first.add(index - before, 'day'));
}
