import dayjs from 'dayjs';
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

type Field = keyof PickerDateTime;

const columnFields: Record<DatePickerModel, Field[]> = {
  date: ['year', 'month', 'day'],
  month: ['year', 'month'],
  time: ['hour', 'minute'],
  datetime: ['year', 'month', 'day', 'hour', 'minute'],
};

export const pickerMaxDateTime = () => dayjs().add(10, 'year').endOf('year').valueOf();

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
  const isFirstYear = current.year === first.year;
  const isLastYear = current.year === last.year;

  const months = numbers(isFirstYear ? first.month : 1, isLastYear ? last.month : 12);
  // The choice follows a change of the year only after the new months are there.
  const month = Math.max(months[0], Math.min(current.month, months[months.length - 1]));
  const days = numbers(
    isFirstYear && month === first.month ? first.day : 1,
    isLastYear && month === last.month ? last.day : daysInMonth(current.year, month),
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
  const day = dayOf(current);
  const isAllowed = (hour: number, minute: number) => {
    const moment = day.hour(hour).minute(minute).valueOf();
    return !needFilter || (moment >= earliest && moment <= latest);
  };

  const steps = numbers(0, 59).filter(minute => minute % Math.max(1, interval) === 0);
  const hours = numbers(0, 23).filter(hour => steps.some(minute => isAllowed(hour, minute)));
  const hour = Math.max(hours[0], Math.min(current.hour, hours[hours.length - 1]));
  return { hours, minutes: steps.filter(minute => isAllowed(hour, minute)) };
}

export function parseDatetimeToPickerValues(model: DatePickerModel, datetime: PickerDateTime) {
  return columnFields[model].map(field => String(datetime[field]));
}

/** What the model has no column for is the start of its day or month; a time of day is today's. */
export function parsePickerValuesToDatetime(model: DatePickerModel, values: PickerValue[]): PickerDateTime {
  const { year, month, day } = recordOf(Date.now());
  const chosen = columnFields[model].map((field, column) => [field, Number(values[column])]);
  return { year, month, day: model === 'time' ? day : 1, hour: 0, minute: 0, ...Object.fromEntries(chosen) };
}
