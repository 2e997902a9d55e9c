import { dateParse, dayjsPattern, momentOf } from '@pelloq/look/date';
import dayjs from 'dayjs';

type Moment = Date | string | number;

const dateOnly = 'yyyy-MM-dd';
const dateAndTime = 'yyyy-MM-dd hh:mm:ss';
const iso8601 = 'YYYY-MM-DDTHH:mm:ss.SSSZZ';

/** Writes a date in the phone's time zone; "hh" is the hour of the day, 00 to 23. */
export const dateFormat = (date: Moment, pattern: string) => dayjs(date).format(dayjsPattern(pattern));

export const dateFormatDefault = (date: Moment) => dateFormat(date, dateAndTime);

export const dateCurrentString = () => dateFormatDefault(new Date());

export const dateFormatISO8601 = (date: Moment) => dayjs(date).format(iso8601);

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

export const formatDateAndHour = (value?: Moment | null) => (value ? dateFormat(value, dateAndTime) : '');

/** The time left until a moment. Past moments count as completed, with negative parts. */
export function countDown(target: string | number | Date) {
  const left = momentOf(target).diff();
  const whole = (unit: number, of = Number.POSITIVE_INFINITY) => Math.trunc(left / unit) % of;
  return {
    days: whole(86_400_000),
    hours: whole(3_600_000, 24),
    minutes: whole(60_000, 60),
    seconds: whole(1000, 60),
    completed: left < 1000,
  };
}
