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
  /** Minutes between two entries of the minute wheel. */
  interval: number;
  /** Changes the list of months, to put an entry for the whole year before them for instance. */
  parseMonthData?: (months: DateItem[]) => DateItem[];
};

/** The date chosen on the wheels, and the columns that it allows. */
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
    columns.push(itemsOf(years, '年'), parseMonthData(itemsOf(months, '月')));
    if (hasDay) columns.push(itemsOf(days, '日'));
  }
  if (model === 'time' || model === 'datetime') {
    const { hours, minutes } = genTime(interval, { needFilter: hasDay, earliest, latest, current });
    columns.push(itemsOf(hours, '时'), itemsOf(minutes, '分'));
  }

  return {
    columns,
    current,
    startValues: parseDatetimeToPickerValues(model, start),
    choose: (values: PickerValue[]) => setCurrent(parsePickerValuesToDatetime(model, values)),
  };
}

function itemsOf(numbers: number[], unit: string): DateItem[] {
  return numbers.map(number => ({ label: `${number}${unit}`, value: String(number) }));
}
