/*
 * Checks the date calculations behind the wheels against a frozen clock and one fixed range, from
 * 2021-06-10 13:50 to 2025-02-03 08:20. Both ends fall in the middle of a day, so the first and
 * last month, day and hour are each cut short. The tables pass dates written with `at` and compare
 * lists through `ends`.
 */
import {
  genCurrentDatetime,
  genDate,
  genTime,
  getSelectableRange,
  type PickerDateTime,
  parsePickerValuesToDatetime,
} from './dateColumns';

/**
 * The month counts from 0 here, so this is 6 May 2024, 17:08.
 */
const now = new Date(2024, 4, 6, 17, 8);

beforeAll(() => jest.useFakeTimers({ now }));
afterAll(() => jest.useRealTimers());

const at = (year: number, month: number, day = 1, hour = 0, minute = 0): PickerDateTime => ({
  year,
  month,
  day,
  hour,
  minute,
});
/**
 * Subtracts 1 because `at` counts months from 1 and `Date` from 0.
 */
const time = ({ year, month, day, hour, minute }: PickerDateTime) =>
  new Date(year, month - 1, day, hour, minute).getTime();
/**
 * The length reveals gaps or duplicates that the two ends would hide.
 */
const ends = (numbers: number[]) => [numbers[0], numbers[numbers.length - 1], numbers.length];

const earliest = time(at(2021, 6, 10, 13, 50));
const latest = time(at(2025, 2, 3, 8, 20));

// For month -1, the limit is applied as if it were January, and the custom month is put back
// afterwards.
test.each([
  { start: undefined, expected: at(2024, 5, 6, 17, 8) },
  { start: at(2023, 2, 31), expected: at(2023, 2, 28) },
  { start: at(2020, 1, 1), expected: at(2021, 6, 10, 13, 50) },
  { start: at(2030, 1, 1), expected: at(2025, 2, 3, 8, 20) },
  { start: at(2023, 5, 0), expected: at(2023, 5, 1) },
  { start: at(2023, -1, 0), expected: at(2023, -1, 1) },
])('limits the initial date $start to the range', ({ start, expected }) => {
  expect(genCurrentDatetime(earliest, latest, start)).toEqual(expected);
});

// In the last row, March is before the first month, so the days are those of June, the nearest
// one: 10 to 30.
test.each([
  { current: at(2024, 2, 29), months: [1, 12, 12], days: [1, 29, 29] },
  { current: at(2023, 2, 31), months: [1, 12, 12], days: [1, 28, 28] },
  { current: at(2021, 6, 1), months: [6, 12, 7], days: [10, 30, 21] },
  { current: at(2021, 7, 1), months: [6, 12, 7], days: [1, 31, 31] },
  { current: at(2025, 2, 1), months: [1, 2, 2], days: [1, 3, 3] },
  // The year has changed, and the month hasn't been adjusted yet.
  { current: at(2021, 3, 1), months: [6, 12, 7], days: [10, 30, 21] },
])('lists the months and days for $current', ({ current, months, days }) => {
  const columns = genDate(earliest, latest, current);
  expect(ends(columns.years)).toEqual([2021, 2025, 5]);
  expect([ends(columns.months), ends(columns.days)]).toEqual([months, days]);
});

// The limit on minutes depends on the hour: at 8 on the last day, 08:20 leaves 0 and 15, while at
// 7 all four quarters remain.
test.each([
  { current: at(2024, 1, 1, 5), interval: 15, hours: [0, 23, 24], minutes: [0, 45, 4] },
  { current: at(2024, 1, 1, 5), interval: 1, hours: [0, 23, 24], minutes: [0, 59, 60] },
  { current: at(2021, 6, 10, 13), interval: 5, hours: [13, 23, 11], minutes: [50, 55, 2] },
  { current: at(2025, 2, 3, 8), interval: 15, hours: [0, 8, 9], minutes: [0, 15, 2] },
  { current: at(2025, 2, 3, 7), interval: 15, hours: [0, 8, 9], minutes: [0, 45, 4] },
])(
  'lists the hours and minutes for $current with an interval of $interval minutes',
  ({ current, interval, hours, minutes }) => {
    const columns = genTime(interval, { needFilter: true, earliest, latest, current });
    expect([ends(columns.hours), ends(columns.minutes)]).toEqual([hours, minutes]);
  },
);

// 13:50 lies past the last quarter, 13:45, so the next full hour is taken. At 23:50 on 31 December
// this also changes the year.
test.each([
  { from: at(2024, 5, 6, 13, 50), interval: 15, expected: at(2024, 5, 6, 14, 0) },
  { from: at(2024, 5, 6, 13, 45), interval: 15, expected: at(2024, 5, 6, 13, 45) },
  { from: at(2024, 12, 31, 23, 50), interval: 15, expected: at(2025, 1, 1, 0, 0) },
])('rounds the start $from up to an interval of $interval minutes', ({ from, interval, expected }) => {
  expect(getSelectableRange('datetime', time(from), time(at(2030, 1)), interval)[0]).toBe(time(expected));
});

// With `earliest` as the limit, the year 0 would be moved up to 2021-06-10 and the time would
// become 13:50.
test('keeps the initial time of day, whatever its date is', () => {
  const [first, last] = getSelectableRange('time', earliest, latest, 1);
  expect(genCurrentDatetime(first, last, at(0, 0, 0, 14, 30))).toMatchObject({ hour: 14, minute: 30 });
});

test('adds default values for fields without a column', () => {
  expect(parsePickerValuesToDatetime('month', ['2023', '-1'])).toEqual(at(2023, -1, 1));
  expect(parsePickerValuesToDatetime('time', ['9', '30'])).toEqual(at(2024, 5, 6, 9, 30));
});
