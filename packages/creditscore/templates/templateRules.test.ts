/*
 * Checks with tables of examples how typed scores are corrected, totals formatted and remaining
 * seconds turned into hours.
 */
import { correctScoreInput, formatTotalScore } from './score/typedScore';
import { toRemainingHours } from './tasks/useRatingCountdown';

test.each([
  ['9.999', '9.99', '9.99'],
  ['10', '1', '10'],
  ['10.5', '10.', undefined],
  ['', '1', ''],
  ['1.5.', '1.5', '1.5'],
  ['-1', '', ''],
])('corrects the input %p after %p to %p with a maximum of 10', (text, before, accepted) => {
  expect(correctScoreInput(text, before, 10)).toBe(accepted);
});

// In floating point, 0.1 + 0.2 is slightly more than 0.3, so the first row needs rounding.
test.each([
  [0.1 + 0.2, '0.30'],
  [87.5, '87.5'],
  [90, '90'],
])('formats a total of %p as %p', (total, text) => {
  expect(formatTotalScore(total)).toBe(text);
});

// 86,460 seconds are 24 hours and a full minute, which rounds up to 25. The 30 extra seconds in
// 86,430 make no full minute, so it stays at 24.
test.each([
  ['1 day 1 hour 1 minute 1 second', 90_061, 25],
  ['1 day 1 minute', 86_460, 25],
  ['1 day 30 seconds', 86_430, 24],
  ['2 hours 1 minute', 7260, 2],
  ['30 seconds', 30, 0],
])('converts %s to hours', (_, seconds, hours) => {
  expect(toRemainingHours(seconds)).toBe(hours);
});
