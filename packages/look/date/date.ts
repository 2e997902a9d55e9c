import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

type Moment = Date | string | number;

const CHINA = 8;

/** The moment that a service means: a text without an offset tells China's time, wherever the phone is. */
export function momentOf(date: Moment) {
  const isWritten = typeof date === 'string' && !/:.*(Z|[+-]\d\d:?\d\d)$/.test(date);
  return isWritten ? dayjs.utc(date).subtract(CHINA, 'hour') : dayjs(date);
}

/** Writes a moment of a service, which may leave it out; "hh" is the hour of the day, 00 to 23. */
export const formatMoment = (date: Moment | null | undefined, pattern = 'yyyy-MM-dd hh:mm:ss', missing = '--') =>
  date ? momentOf(date).utcOffset(CHINA).format(dayjsPattern(pattern)) : missing;

/** Reads a date in the phone's time zone; a text that doesn't match the pattern reads as now. */
export function dateParse(text: string | null | undefined, pattern: string) {
  const parsed = dayjs(text ?? '', dayjsPattern(pattern), true);
  return parsed.isValid() ? parsed.toDate() : new Date();
}

/** "2024-01-02" as "2024年1月2日". */
export function readableDateString(text: string) {
  const [year, month, day] = text.split('-').map(Number);
  return `${year}年${month}月${day}日`;
}

/** The platform's way to write a pattern, as the library's. */
export const dayjsPattern = (pattern: string) => pattern.replace(/[ydh]/g, letter => letter.toUpperCase());
