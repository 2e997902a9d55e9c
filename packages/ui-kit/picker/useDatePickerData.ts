import { useState } from 'react';
import {
  type DatePickerModel,
  genDate,
  genTime,
  type PickerDateTime,
  parseDatetimeToPickerValues,
  parsePickerValuesToDatetime,
} from './dateColumns';
import type { PickerValue } from './selection';

export type DateItem = { label: string; value: string };

export type DatePickerDataOptions = {
  model: DatePickerModel;
  start: PickerDateTime;
  earliest: number;
  latest: number;
  /** Interval between two rows of the minute wheel, in minutes. */
  interval: number;
  /** Customizes the rows of the month wheel, for example to add a row for the whole year. */
  parseMonthData?: (months: DateItem[]) => DateItem[];
};

/** Stores the selected date, and returns the rows of the wheels for year, month, day and so on. */
export function useDatePickerData({
  model,
  start,
  earliest,
  latest,
  interval,
  parseMonthData = months => months,
}: DatePickerDataOptions) {
  const [current, setCurrent] = useState(start);
  const hasDay = model === 'date' || model === 'datetime';
  const columns: DateItem[][] = [];

  if (model !== 'time') {
    const { years, months, days } = genDate(earliest, latest, current);
    columns.push(toItems(years, '年'), parseMonthData(toItems(months, '月')));
    if (hasDay) columns.push(toItems(days, '日'));
  }
  if (model === 'time' || model === 'datetime') {
    const { hours, minutes } = genTime(interval, { needFilter: hasDay, earliest, latest, current });
    columns.push(toItems(hours, '时'), toItems(minutes, '分'));
  }

  return {
    columns,
    current,
    startValues: parseDatetimeToPickerValues(model, start),
    choose: (values: PickerValue[]) => setCurrent(parsePickerValuesToDatetime(model, values)),
  };
}

function toItems(numbers: number[], unit: string): DateItem[] {
  return numbers.map(number => ({ label: `${number}${unit}`, value: String(number) }));
}
