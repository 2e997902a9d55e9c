/*
 * Checks the axis labels against tables of inputs and exact results, including short, long and
 * empty charts.
 */
import { getDateAxisLabels, getEmptyChartDateLabels, getScoreAxisLabels } from './trendAxes';

/**
 * Returns the indexes that have a label. The strings need not be real dates, since the labels are
 * only cut out of them: index 30 becomes 12-40.
 */
const positions = (count: number) =>
  getDateAxisLabels(Array.from({ length: count }, (_, index) => ({ timeScale: `2026-12-${index + 10}` }))).flatMap(
    (label, index) => (label ? [index] : []),
  );

test.each([
  [5, [0, 1, 2, 3, 4]],
  [12, [0, 2, 4, 6, 8, 10]],
  [31, [0, 6, 12, 18, 24, 30]],
])('labels %i days at the positions %j', (count, expected) => {
  expect(positions(count)).toEqual(expected);
});

// Months count from zero, so 2 is March. Passing today as 2 March 2027 keeps the cases independent
// of the clock.
test.each([
  ['an earlier January', 2026, 0, ['01-01', '', '01-16', '', '01-31']],
  ['the second day of this month', 2027, 2, ['03-01', '', '', '', '03-02']],
  ['an earlier year', 2026, undefined, ['01-01', '', '06-01', '', '12-01']],
])('labels the empty chart of %s', (_, year, month, labels) => {
  expect(getEmptyChartDateLabels(year, month, new Date(2027, 2, 2))).toEqual(labels);
});

test.each([
  [
    [86.9, 80, 72.4],
    [70, 75, 80, 85, 90],
  ],
  [
    [95.8, 66.1],
    [60, 70, 80, 90, 100],
  ],
  [[0], [0, 1, 2, 3, 4]],
])('labels the axis for the scores %j with %j', (scores, marks) => {
  expect(getScoreAxisLabels(scores)).toEqual(marks);
});
