/*
 * Checks the conversion between date strings and date picker values, including the fallback to the
 * current date.
 */
import { dateTime2PickerDateTime, formatPickerDateTime } from './picker-date';

test.each(['2024-03-05', '2024-12-31', '2024-01-01'])('converts %s for the date picker and back', text => {
  expect(formatPickerDateTime(dateTime2PickerDateTime(text))).toBe(text);
});

test('uses the current date for the date picker if a date is missing or invalid', () => {
  // `Date` counts months from 0, so 4 is May, which the picker value holds as 5.
  jest.useFakeTimers({ now: new Date(2026, 4, 6, 17, 8) });
  const today = { year: 2026, month: 5, day: 6, hour: 17, minute: 8 };
  expect([undefined, '', '2024-3-5'].map(dateTime2PickerDateTime)).toEqual([today, today, today]);
  jest.useRealTimers();
});
