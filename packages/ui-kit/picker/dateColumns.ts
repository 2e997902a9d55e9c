import type { DatePickerType } from '../state/enums';
import type { PickerValue } from './selection';

export type DatePickerModel = `${DatePickerType}`;

/**
 * Selected date and time. `month` starts at 1. If the caller has added custom rows, it may also be another number, such
 * as -1.
 */
export type PickerDateTime = {
  year: number;
  month: number;
  day: number;
  hour: number;
  minute: number;
};

const columnFields: Record<DatePickerModel, (keyof PickerDateTime)[]> = {
  date: ['year', 'month', 'day'],
  month: ['year', 'month'],
  time: ['hour', 'minute'],
  datetime: ['year', 'month', 'day', 'hour', 'minute'],
};

/** Returns the end of the year ten years from now, as the default for the latest selectable time. */
export const pickerMaxDateTime = () => new Date(new Date().getFullYear() + 11, 0).getTime() - 1;

/** Returns the initial date, limited to the selectable range. Defaults to now. */
export function genCurrentDatetime(earliest: number, latest: number, start?: PickerDateTime): PickerDateTime {
  const moment = start ? toTimestamp(start) : Date.now();
  const record = toDateTime(Math.max(earliest, Math.min(moment, latest)));
  return start && !isMonth(start.month) ? { ...record, month: start.month } : record;
}

/** Returns the selectable years, the months of the current year and the days of the current month. */
export function genDate(earliest: number, latest: number, current: PickerDateTime) {
  const first = toDateTime(earliest);
  const last = toDateTime(latest);
  const months = getNumberRange(
    current.year === first.year ? first.month : 1,
    current.year === last.year ? last.month : 12,
  );
  const shown = { ...current, month: findNearest(months, current.month) };
  const days = getNumberRange(
    isSameMonth(shown, first) ? first.day : 1,
    isSameMonth(shown, last) ? last.day : daysInMonth(shown),
  );
  return { years: getNumberRange(first.year, last.year), months, days };
}

type TimeLimits = {
  /** Whether to limit the hours and minutes on the first and last day of the range. */
  needFilter: boolean;
  earliest: number;
  latest: number;
  current: PickerDateTime;
};

export function genTime(interval: number, { needFilter, earliest, latest, current }: TimeLimits) {
  const first = toDateTime(earliest);
  const last = toDateTime(latest);
  const from = needFilter && isSameDay(current, first) ? minuteOfDay(first) : 0;
  const to = needFilter && isSameDay(current, last) ? minuteOfDay(last) : minuteOfDay({ hour: 23, minute: 59 });

  const hours = getNumberRange(Math.floor(from / 60), Math.floor(to / 60));
  const hour = findNearest(hours, current.hour);
  const isAllowed = (minute: number) => from <= minuteOfDay({ hour, minute }) && minuteOfDay({ hour, minute }) <= to;
  return { hours, minutes: getSelectableMinutes(interval).filter(isAllowed) };
}

/** Returns the first and last selectable time. For a time of day there is no limit. */
export function getSelectableRange(model: DatePickerModel, earliest: number, latest: number, interval: number) {
  if (model === 'time') return [-Infinity, Infinity];
  const first = model === 'datetime' ? roundUpToInterval(earliest, interval) : earliest;
  return [first, Math.max(first, latest)];
}

function roundUpToInterval(earliest: number, interval: number) {
  const hour = new Date(earliest).setMinutes(0, 0, 0);
  const moments = [...getSelectableMinutes(interval), 60].map(minute => hour + minute * 60_000);
  return moments.find(moment => moment >= earliest) ?? earliest;
}

export function parseDatetimeToPickerValues(model: DatePickerModel, datetime: PickerDateTime) {
  return columnFields[model].map(field => String(datetime[field]));
}

/**
 * Converts the values of the wheels to a date. Missing fields default to the start of the day or month, or to today for
 * a time of day.
 */
export function parsePickerValuesToDatetime(model: DatePickerModel, values: PickerValue[]): PickerDateTime {
  const { year, month, day } = toDateTime(Date.now());
  const chosen = columnFields[model].map((field, column) => [field, Number(values[column])]);
  return { year, month, day: model === 'time' ? day : 1, hour: 0, minute: 0, ...Object.fromEntries(chosen) };
}

/** Converts a date to a timestamp. Custom rows may result in a day of 0 or a month of -1, which are treated as 1. */
function toTimestamp(record: PickerDateTime) {
  const month = isMonth(record.month) ? record.month : 1;
  const day = Math.max(1, Math.min(record.day, daysInMonth({ ...record, month })));
  return new Date(record.year, month - 1, day, record.hour, record.minute).getTime();
}

function toDateTime(moment: number): PickerDateTime {
  const time = new Date(moment);
  return {
    year: time.getFullYear(),
    month: time.getMonth() + 1,
    day: time.getDate(),
    hour: time.getHours(),
    minute: time.getMinutes(),
  };
}

type Month = Pick<PickerDateTime, 'year' | 'month'>;
type Day = Month & Pick<PickerDateTime, 'day'>;

const isMonth = (month: number) => month >= 1 && month <= 12;
const isSameMonth = (one: Month, other: Month) => one.year === other.year && one.month === other.month;
const isSameDay = (one: Day, other: Day) => isSameMonth(one, other) && one.day === other.day;
const daysInMonth = ({ year, month }: Month) => new Date(year, month, 0).getDate();
const minuteOfDay = ({ hour, minute }: Pick<PickerDateTime, 'hour' | 'minute'>) => hour * 60 + minute;
const getSelectableMinutes = (interval: number) => getNumberRange(0, 59).filter(minute => minute % interval === 0);

function getNumberRange(first: number, last: number) {
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);
}

/**
 * Returns the number in the list that is closest to `value`. The selected value may be outside the list after the list
 * has changed.
 */
function findNearest(list: number[], value: number) {
  return Math.max(list[0], Math.min(value, list[list.length - 1]));
}
