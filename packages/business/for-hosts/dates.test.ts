/*
 * Checks formatting, ISO 8601 parsing and the countdown against a frozen clock. Inputs for the
 * formatting checks are built from local date parts, so the expected texts don't depend on the
 * machine's time zone.
 */
import {
  countDown,
  dateFormat,
  dateFormat2ParseISO8601,
  dateFormatDefault,
  dateFormatISO8601,
  dateFormatParseISO8601,
  dateParseISO8601,
  formatDate,
  formatDateAndHour,
} from './dates';

/**
 * Months count from 0, so 4 is May.
 */
const now = new Date(2026, 4, 6, 17, 8, 9);

// The clock must stand still, because unparsable text yields the current time and countDown
// measures from it.
beforeAll(() => jest.useFakeTimers({ now }));
afterAll(() => jest.useRealTimers());

test('formats dates with the hours 00 to 23', () => {
  expect(dateFormatDefault(now)).toBe('2026-05-06 17:08:09');
  expect(dateFormat(new Date(2026, 0, 2), 'yyyy-MM-dd hh:mm')).toBe('2026-01-02 00:00');
  expect(formatDateAndHour(now.getTime())).toBe('2026-05-06 17:08:09');
  expect(formatDate('2026-05-06 17:08')).toBe('2026年05月06日 17:08');
});

// The first two rows go back to the previous day, 29 February, because 00:30 at +08:00 is 16:30
// UTC. Text without milliseconds or a zone fails the pattern; month 13 matches it but gives an
// invalid date. Both end in the current time.
test.each([
  ['2024-03-01T00:30:00.250+08:00', '2024-02-29T16:30:00.250Z'],
  ['2024-03-01T00:30:00.250+0800', '2024-02-29T16:30:00.250Z'],
  ['2024-03-01T00:30:00.250Z', '2024-03-01T00:30:00.250Z'],
  ['2024-03-01T00:30:00+08:00', now.toISOString()],
  ['2024-03-01T00:30:00.250', now.toISOString()],
  ['2024-13-01T00:30:00.250Z', now.toISOString()],
  [undefined, now.toISOString()],
])('dateParseISO8601 parses %s', (text, moment) => {
  expect(dateParseISO8601(text).toISOString()).toBe(moment);
});

test('parses its own ISO 8601 format and displays it in local time', () => {
  // The formatter writes the offset without a colon, and the parser inserts one before creating
  // the date.
  expect(dateParseISO8601(dateFormatISO8601(now))).toEqual(now);
  expect(dateFormatParseISO8601(now.toISOString())).toBe('2026-05-06 17:08:09');
  expect(dateFormat2ParseISO8601(now.toISOString())).toBe('2026-05-06');
});

// With 500 ms left the countdown already counts as completed, since the limit is one second. The
// last row is 2 × 86,400,000 + 3 × 3,600,000 + 4 × 60,000 + 5 × 1000.
test.each([
  [60_000, { days: 0, hours: 0, minutes: 1, seconds: 0, completed: false }],
  [500, { days: 0, hours: 0, minutes: 0, seconds: 0, completed: true }],
  [183_845_000, { days: 2, hours: 3, minutes: 4, seconds: 5, completed: false }],
])('countDown splits %i ms into days, hours, minutes and seconds', (left, parts) => {
  expect(countDown(now.getTime() + left)).toEqual(parts);
});
