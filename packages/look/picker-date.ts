import type { PickerDateTime } from '@pelloq/ui-kit/picker';
import { dateParse } from './date';

/** Reads a date such as "2024-03-05"; anything else is today. */
export function dateTime2PickerDateTime(text = ''): PickerDateTime {
  const date = dateParse(text, 'yyyy-MM-dd');
  return {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
    hour: date.getHours(),
    minute: date.getMinutes(),
  };
}

export const formatPickerDateTime = ({ year, month, day }: PickerDateTime) =>
  [year, twoDigits(month), twoDigits(day)].join('-');

const twoDigits = (number: number) => String(number).padStart(2, '0');
