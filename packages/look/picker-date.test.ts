import { dateTime2PickerDateTime, formatPickerDateTime } from './picker-date';

test.each(['2024-03-05', '2024-12-31', '2024-01-01'])('%s opens the picker on its own day', text => {
  expect(formatPickerDateTime(dateTime2PickerDateTime(text))).toBe(text);
});

test('a date that cannot be read opens the picker today', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 6, 17, 8) });
  const today = { year: 2026, month: 5, day: 6, hour: 17, minute: 8 };
  expect([undefined, '', '2024-3-5'].map(dateTime2PickerDateTime)).toEqual([today, today, today]);
  jest.useRealTimers();
});
