/*
 * Checks strict parsing in local time and formatting in China's time zone.
 */
import { dateParse, formatServerDate } from './date';

const now = new Date(2026, 4, 6, 17, 8, 9);

// Freezes the clock, so that the current time returned for unparsable text equals `now`.
beforeAll(() => jest.useFakeTimers({ now }));
afterAll(() => jest.useRealTimers());

test.each([
  ['2024-02-29', 'yyyy-MM-dd', new Date(2024, 1, 29)],
  ['2024-02-29 23:01:02', 'yyyy-MM-dd hh:mm:ss', new Date(2024, 1, 29, 23, 1, 2)],
  ['2023-02-29', 'yyyy-MM-dd', now],
  ['2024-2-9', 'yyyy-MM-dd', now],
  ['2024-02-29 23:01:02', 'yyyy-MM-dd', now],
  ['', 'yyyy-MM-dd', now],
  [null, 'yyyy-MM-dd', now],
])('parses %s with the pattern %s', (text, pattern, date) => {
  expect(dateParse(text, pattern)).toEqual(date);
});

// The first three values are the same instant: midnight in China is 16:00 UTC on the previous day.
test.each([
  ['2026-05-06T00:00:00.000+08:00', '2026-05-06 00:00:00'],
  ['2026-05-05T16:00:00Z', '2026-05-06 00:00:00'],
  [Date.UTC(2026, 4, 5, 16), '2026-05-06 00:00:00'],
  ['2026-05-06 00:00:00', '2026-05-06 00:00:00'],
  ['2026-05-06', '2026-05-06 00:00:00'],
  [null, '--'],
])('formats the service’s date %s in China’s time zone', (moment, text) => {
  expect(formatServerDate(moment)).toBe(text);
});
