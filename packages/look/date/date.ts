import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

type DateValue = Date | string | number;

const CHINA_UTC_OFFSET = 8;

/**
 * Parses a date from a service. A string without a time zone is in China's time, regardless of the phone's time zone.
 */
export function parseServerDate(date: DateValue) {
  const lacksTimeZone = typeof date === 'string' && !/:.*(Z|[+-]\d\d:?\d\d)$/.test(date);
  return lacksTimeZone ? dayjs.utc(date).subtract(CHINA_UTC_OFFSET, 'hour') : dayjs(date);
}

/**
 * Formats a date from a service in China's time zone. Returns `missing` without a date. "hh" is the hour from 00 to 23.
 */
export const formatServerDate = (
  date: DateValue | null | undefined,
  pattern = 'yyyy-MM-dd hh:mm:ss',
  missing = '--',
) => (date ? parseServerDate(date).utcOffset(CHINA_UTC_OFFSET).format(toDayjsPattern(pattern)) : missing);

/** Parses a date in the phone's time zone. Returns the current time if the string doesn't match the pattern. */
export function dateParse(text: string | null | undefined, pattern: string) {
  const parsed = dayjs(text ?? '', toDayjsPattern(pattern), true);
  return parsed.isValid() ? parsed.toDate() : new Date();
}

/** Formats "2024-01-02" as "2024年1月2日". */
export function readableDateString(text: string) {
  const [year, month, day] = text.split('-').map(Number);
  return `${year}年${month}月${day}日`;
}

/** Converts a date pattern of the platform, such as "yyyy-MM-dd hh:mm", to the syntax of Day.js. */
export const toDayjsPattern = (pattern: string) => pattern.replace(/[ydh]/g, letter => letter.toUpperCase());
