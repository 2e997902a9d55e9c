import type { PickerDateTime } from '@pelloq/ui-kit/picker';
import { dateParse } from './date';

/** Converts a date such as "2024-03-05" for the date picker. Uses the current date for anything else. */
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
