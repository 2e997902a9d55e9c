import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

type Moment = Date | string | number;

const dateOnly = 'yyyy-MM-dd';
const dateAndTime = 'yyyy-MM-dd hh:mm:ss';
const iso8601 = 'YYYY-MM-DDTHH:mm:ss.SSSZZ';

/** Writes a date; "hh" is the hour of the day, 00 to 23. */
export const dateFormat = (date: Moment, pattern: string) => dayjs(date).format(dayjsPattern(pattern));

const CHINA = 8;

/** The moment that a service means: a text without an offset tells China's time, wherever the phone is. */
export function momentOf(date: Moment) {
  const isWritten = typeof date === 'string' && !/:.*(Z|[+-]\d\d:?\d\d)$/.test(date);
  return isWritten ? dayjs.utc(date).subtract(CHINA, 'hour') : dayjs(date);
}

/** Writes a moment of a service, which may leave it out. */
export const formatMoment = (date: Moment | null | undefined, pattern = dateAndTime, missing = '--') =>
  date ? momentOf(date).utcOffset(CHINA).format(dayjsPattern(pattern)) : missing;

export const dateFormatDefault = (date: Moment) => dateFormat(date, dateAndTime);

export const dateCurrentString = () => dateFormatDefault(new Date());

export const dateFormatISO8601 = (date: Moment) => dayjs(date).format(iso8601);

/** Reads a date in the phone's time zone; a text that doesn't match the pattern reads as now. */
export function dateParse(text: string | null | undefined, pattern: string) {
  const parsed = dayjs(text ?? '', dayjsPattern(pattern), true);
  return parsed.isValid() ? parsed.toDate() : new Date();
}

export const dateParseDefault = (text?: string | null) => dateParse(text, dateAndTime);

/** Reads a date with milliseconds and time zone offset, as the services send it; any other text reads as now. */
export function dateParseISO8601(text?: string | null) {
  const parts = /^(\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3})(?:(Z)|([+-]\d\d):?(\d\d))$/.exec(text ?? '');
  const date = new Date(parts ? `${parts[1]}${parts[2] ?? `${parts[3]}:${parts[4]}`}` : Number.NaN);
  return Number.isNaN(date.getTime()) ? new Date() : date;
}

export const dateFormatParseISO8601 = (text?: string | null) => dateFormat(dateParseISO8601(text), dateAndTime);

export const dateFormat2ParseISO8601 = (text?: string | null) => dateFormat(dateParseISO8601(text), dateOnly);

/** "2024-01-02 09:05" as "2024年01月02日 09:05". */
export function formatDate(text?: string) {
  if (!text) return '';
  return `${text.slice(0, 4)}年${text.slice(5, 7)}月${text.slice(8, 10)}日 ${text.slice(11, 16)}`;
}

/** "2024-01-02" as "2024年1月2日". */
export function readableDateString(text: string) {
  const [year, month, day] = text.split('-').map(Number);
  return `${year}年${month}月${day}日`;
}

export const formatDateAndHour = (value?: Moment | null) => (value ? dateFormat(value, dateAndTime) : '');

const dayjsPattern = (pattern: string) => pattern.replace(/[ydh]/g, letter => letter.toUpperCase());
