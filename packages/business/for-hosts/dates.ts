import { dateParse, parseServerDate, toDayjsPattern } from '@pelloq/look/date';
import dayjs from 'dayjs';

type DateValue = Date | string | number;

const dateOnly = 'yyyy-MM-dd';
const dateAndTime = 'yyyy-MM-dd hh:mm:ss';
const iso8601 = 'YYYY-MM-DDTHH:mm:ss.SSSZZ';

/** Formats a date in the phone's time zone. In the pattern, "hh" is the hour from 00 to 23. */
export const dateFormat = (date: DateValue, pattern: string) => dayjs(date).format(toDayjsPattern(pattern));

export const dateFormatDefault = (date: DateValue) => dateFormat(date, dateAndTime);

export const dateCurrentString = () => dateFormatDefault(new Date());

export const dateFormatISO8601 = (date: DateValue) => dayjs(date).format(iso8601);

export const dateParseDefault = (text?: string | null) => dateParse(text, dateAndTime);

/** Parses an ISO 8601 date with milliseconds and time zone. Returns the current time for any other string. */
export function dateParseISO8601(text?: string | null) {
  const parts = /^(\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3})(?:(Z)|([+-]\d\d):?(\d\d))$/.exec(text ?? '');
  const date = new Date(parts ? `${parts[1]}${parts[2] ?? `${parts[3]}:${parts[4]}`}` : Number.NaN);
  return Number.isNaN(date.getTime()) ? new Date() : date;
}

export const dateFormatParseISO8601 = (text?: string | null) => dateFormat(dateParseISO8601(text), dateAndTime);

export const dateFormat2ParseISO8601 = (text?: string | null) => dateFormat(dateParseISO8601(text), dateOnly);

/** Formats "2024-01-02 09:05" as "2024年01月02日 09:05". */
export function formatDate(text?: string) {
  if (!text) return '';
  return `${text.slice(0, 4)}年${text.slice(5, 7)}月${text.slice(8, 10)}日 ${text.slice(11, 16)}`;
}

export const formatDateAndHour = (value?: DateValue | null) => (value ? dateFormat(value, dateAndTime) : '');

/** Returns the time left until a date. For past dates, `completed` is true and the numbers are negative. */
export function countDown(target: string | number | Date) {
  const left = parseServerDate(target).diff();
  const countUnits = (unit: number, modulus = Number.POSITIVE_INFINITY) => Math.trunc(left / unit) % modulus;
  return {
    days: countUnits(86_400_000),
    hours: countUnits(3_600_000, 24),
    minutes: countUnits(60_000, 60),
    seconds: countUnits(1000, 60),
    completed: left < 1000,
  };
}
