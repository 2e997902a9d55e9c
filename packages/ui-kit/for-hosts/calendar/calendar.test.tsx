/*
 * Checks the calendar from the inside out: first the pure functions for ranges and month pages
 * with tables of cases, then the rendered `Calendar` through presses on its days. Days are
 * compared as formatted text, since Dayjs objects also carry a time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import dayjs from 'dayjs';
import { OverlayHost } from '../../overlay';
import { Calendar, type CalendarHandle } from '.';
import { formatDay, page } from './days';
import { getPeriodAfterPress, type Period } from './selection';

const period = (start?: string, end?: string): Period => ({
  start: start ? dayjs(start) : undefined,
  end: end ? dayjs(end) : undefined,
});
const texts = ({ start, end }: Period) => [start && formatDay(start), end && formatDay(end)];

// `maxDays` limits the difference between the ends, not the days covered: 2024-12-28 to 2025-01-04
// is 7 and passes, though it spans eight days. After a complete range the distance still counts
// from the old start, so 05-01 to 05-09 is 8 and fails.
test.each([
  {
    name: 'selects from the date of the visible month to the first pressed day',
    from: period(),
    press: '2024-05-20',
    to: ['2024-05-10', '2024-05-20'],
  },
  {
    name: 'swaps the ends after a press before the start',
    from: period('2024-05-10'),
    press: '2024-05-02',
    to: ['2024-05-02', '2024-05-10'],
  },
  {
    name: 'keeps the range after a press before the start if reversing is disabled',
    from: period('2024-05-10'),
    press: '2024-05-02',
    canReverse: false,
    to: ['2024-05-10', undefined],
  },
  {
    name: 'selects a range of a single day',
    from: period('2024-05-10'),
    press: '2024-05-10',
    to: ['2024-05-10', '2024-05-10'],
  },
  {
    name: 'accepts a range of the maximum length',
    from: period('2024-12-28'),
    press: '2025-01-04',
    maxDays: 7,
    to: ['2024-12-28', '2025-01-04'],
  },
  {
    name: 'rejects a range beyond the maximum length',
    from: period('2024-12-28'),
    press: '2025-01-05',
    maxDays: 7,
    to: 'tooLong',
  },
  {
    name: 'starts a new range after a complete one',
    from: period('2024-05-01', '2024-05-06'),
    press: '2024-05-03',
    maxDays: 7,
    to: ['2024-05-03', undefined],
  },
  {
    name: 'rejects a new range that starts too far from the old one',
    from: period('2024-05-01', '2024-05-06'),
    press: '2024-05-09',
    maxDays: 7,
    to: 'tooLong',
  },
])('$name', ({ from, press, to, canReverse = true, maxDays }) => {
  const next = getPeriodAfterPress(from, dayjs(press), { reference: dayjs('2024-05-10T18:30'), canReverse, maxDays });
  expect(next === 'tooLong' ? next : texts(next)).toEqual(to);
});

// September 2024 begins on a Sunday: with Sunday first, nothing precedes it and its 30 days take
// five weeks; with Monday first, six days of August precede it, which makes six weeks. February
// 2021 fills four weeks exactly.
test.each([
  { month: '2024-09-15', firstWeekday: 7, from: '2024-09-01', to: '2024-10-05' },
  { month: '2024-09-15', firstWeekday: 1, from: '2024-08-26', to: '2024-10-06' },
  { month: '2021-02-28', firstWeekday: 1, from: '2021-02-01', to: '2021-02-28' },
] as const)('lists the weeks of $month, starting on weekday $firstWeekday', ({ month, firstWeekday, from, to }) => {
  const days = page(dayjs(month), firstWeekday).map(formatDay);
  expect([days[0], days.at(-1), days.length % 7]).toEqual([from, to, 0]);
});

/**
 * Throws unless exactly one element has the label, so the tests press days that appear on a single
 * month page.
 */
const press = (day: string) => fireEvent.click(screen.getByLabelText(day));

test('keeps selected days when the month changes, up to the maximum', () => {
  const calendar: { current: CalendarHandle | null } = { current: null };
  const onMultiplePress = jest.fn();
  const onShowMonthChange = jest.fn();
  render(
    <>
      <Calendar
        ref={calendar}
        singleSelect={false}
        type="multiple"
        current="2024-01-31"
        multipleMaxRange={2}
        onMultiplePress={onMultiplePress}
        onShowMonthChange={onShowMonthChange}
      />
      <OverlayHost />
    </>,
  );
  press('2024-01-10');
  act(() => calendar.current?.pageToNextMonth());
  // One month after January 31 is clamped to the last day of February, the 29th in 2024.
  expect(formatDay(dayjs(onShowMonthChange.mock.lastCall[0]))).toBe('2024-02-29');

  // January 10 and February 10 fill the maximum of 2, so February 11 is refused with a toast.
  // Pressing February 10 again deselects it, which frees a place for February 12.
  press('2024-02-10');
  press('2024-02-11');
  screen.getByText('最多选择2天');
  press('2024-02-10');
  press('2024-02-12');
  fireEvent.click(screen.getByText('确认'));
  expect(onMultiplePress).toHaveBeenCalledWith(['2024-01-10', '2024-02-12']);
});

test('ignores presses on days outside the allowed range', () => {
  const onDayPress = jest.fn();
  render(
    <Calendar
      current="2024-05-10"
      minDate="2024-05-06"
      maxDate="2024-05-20"
      showConfirm={false}
      onDayPress={onDayPress}
    />,
  );
  for (const day of ['05', '06', '20', '21']) press(`2024-05-${day}`);
  // Both limits are inclusive, and the exact list shows that the 5th and the 21st caused no call.
  expect(onDayPress.mock.calls.map(([day]) => formatDay(day))).toEqual(['2024-05-06', '2024-05-20']);
});
