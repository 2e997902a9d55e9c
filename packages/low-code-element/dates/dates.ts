import type { PickerDateTime } from '@pelloq/ui-kit/picker';
import dayjs from 'dayjs';
import { toDisplayText } from '../element';
import { EnableSelect } from '../enums';

export type DateSettings = {
  /** One of "YYYY-MM", "YYYY-MM-DD" and "YYYY-MM-DD HH:mm". */
  dateFormat?: string;
  /** "string" stores dates as strings. Any other value stores them as timestamps in milliseconds. */
  returnType?: string;
  /** One of `EnableSelect`. If missing, all dates can be selected. */
  enableSelect?: unknown;
};

/** Returns the range of selectable dates as timestamps in milliseconds. */
export function enableSelect2MinMax(enableSelect?: unknown): { min?: number; max?: number } {
  const now = Date.now();
  const day = 24 * 60 * 60 * 1000;
  switch (Number.parseInt(toDisplayText(enableSelect), 10)) {
    case EnableSelect.AfterToday:
      return { min: now + day };
    case EnableSelect.AfterTodayInclude:
      return { min: now };
    case EnableSelect.BeforeToday:
      return { max: now - day };
    case EnableSelect.BeforeTodayInclude:
      return { max: now };
    default:
      return {};
  }
}

export function pattern2model(pattern?: string) {
  if (pattern === 'YYYY-MM') return 'month';
  return pattern === 'YYYY-MM-DD HH:mm' ? 'datetime' : 'date';
}

/** Formats a date as the platform's services expect it: without leading zeros, except in the minutes. */
export function formatDatePickerTime({ year, month, day, hour, minute }: PickerDateTime, pattern?: string) {
  if (pattern === 'YYYY-MM') return `${year}-${month}`;
  if (pattern === 'YYYY-MM-DD') return `${year}-${month}-${day}`;
  if (pattern === 'YYYY-MM-DD HH:mm') return `${year}-${month}-${day} ${hour}:${String(minute).padStart(2, '0')}`;
  return '';
}

export const pickerDateTime2Date = ({ year, month, day, hour, minute }: PickerDateTime) =>
  new Date(year, month - 1, day, hour, minute);

export const toStoredDate = (chosen: PickerDateTime, { dateFormat, returnType }: DateSettings) =>
  returnType === 'string' ? formatDatePickerTime(chosen, dateFormat) : pickerDateTime2Date(chosen).getTime();

export function formatStoredDate(stored: unknown, { dateFormat, returnType }: DateSettings) {
  const text = toDisplayText(stored);
  if (returnType === 'string' || !text.trim()) return text;
  const date = dayjs(stored instanceof Date ? stored : Number(text));
  if (date.isValid()) return date.format(toDisplayText(dateFormat));
  return stored instanceof Date ? '' : text;
}
