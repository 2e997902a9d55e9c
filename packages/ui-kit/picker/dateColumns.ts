import type { DatePickerType } from '../state/enums';
import type { PickerValue } from './selection';

export type DatePickerModel = `${DatePickerType}`;

/** `month` is the number on the wheel, from 1; an entry that a caller added may carry another, such as -1. */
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

/** The end of the year ten years on. */
export const pickerMaxDateTime = () => new Date(new Date().getFullYear() + 11, 0).getTime() - 1;

/** The record to start from, kept within the range: now, unless one is given. */
export function genCurrentDatetime(earliest: number, latest: number, start?: PickerDateTime): PickerDateTime {
  const moment = start ? momentOf(start) : Date.now();
  const record = recordOf(Math.max(earliest, Math.min(moment, latest)));
  return start && !isMonth(start.month) ? { ...record, month: start.month } : record;
}

/** The years of the range, the months of the current year and the days of the current month, as far as allowed. */
export function genDate(earliest: number, latest: number, current: PickerDateTime) {
  const first = recordOf(earliest);
  const last = recordOf(latest);
  const months = numbers(current.year === first.year ? first.month : 1, current.year === last.year ? last.month : 12);
  const shown = { ...current, month: nearest(months, current.month) };
  const days = numbers(
    isSameMonth(shown, first) ? first.day : 1,
    isSameMonth(shown, last) ? last.day : daysInMonth(shown),
  );
  return { years: numbers(first.year, last.year), months, days };
}

type TimeLimits = {
  /** Cuts hours and minutes to the range on its first and last day. */
  needFilter: boolean;
  earliest: number;
  latest: number;
  current: PickerDateTime;
};

export function genTime(interval: number, { needFilter, earliest, latest, current }: TimeLimits) {
  const first = recordOf(earliest);
  const last = recordOf(latest);
  const from = needFilter && isSameDay(current, first) ? minuteOfDay(first) : 0;
  const to = needFilter && isSameDay(current, last) ? minuteOfDay(last) : minuteOfDay({ hour: 23, minute: 59 });

  const hours = numbers(Math.floor(from / 60), Math.floor(to / 60));
  const hour = nearest(hours, current.hour);
  const isAllowed = (minute: number) => from <= minuteOfDay({ hour, minute }) && minuteOfDay({ hour, minute }) <= to;
  return { hours, minutes: minuteSteps(interval).filter(isAllowed) };
}

/** The first and last moment that the wheels can show; a time of day belongs to no date. */
export function rangeOf(model: DatePickerModel, earliest: number, latest: number, interval: number) {
  if (model === 'time') return [-Infinity, Infinity];
  const first = model === 'datetime' ? nextStep(earliest, interval) : earliest;
  return [first, Math.max(first, latest)];
}

function nextStep(earliest: number, interval: number) {
  const hour = new Date(earliest).setMinutes(0, 0, 0);
  const moments = [...minuteSteps(interval), 60].map(minute => hour + minute * 60_000);
  return moments.find(moment => moment >= earliest) ?? earliest;
}

export function parseDatetimeToPickerValues(model: DatePickerModel, datetime: PickerDateTime) {
  return columnFields[model].map(field => String(datetime[field]));
}

/** What the model has no column for is the start of the day or month; a time is today's. */
export function parsePickerValuesToDatetime(model: DatePickerModel, values: PickerValue[]): PickerDateTime {
  const { year, month, day } = recordOf(Date.now());
  const chosen = columnFields[model].map((field, column) => [field, Number(values[column])]);
  return { year, month, day: model === 'time' ? day : 1, hour: 0, minute: 0, ...Object.fromEntries(chosen) };
}

/** A month chosen alone may come with day 0, and the whole year with month -1. */
function momentOf(record: PickerDateTime) {
  const month = isMonth(record.month) ? record.month : 1;
  const day = Math.max(1, Math.min(record.day, daysInMonth({ ...record, month })));
  return new Date(record.year, month - 1, day, record.hour, record.minute).getTime();
}

function recordOf(moment: number): PickerDateTime {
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
const minuteSteps = (interval: number) => numbers(0, 59).filter(minute => minute % interval === 0);

function numbers(first: number, last: number) {
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);
}

/** A choice follows its list only after the list has changed; until then the nearest entry stands for it. */
function nearest(list: number[], value: number) {
  return Math.max(list[0], Math.min(value, list[list.length - 1]));
}
