/*
 * Checks `colorToRGBA` with short and long hex colors, `rgb` and `rgba` strings, and two strings
 * that it can't convert.
 */
import { colorToRGBA } from './colorToRGBA';

// Spaces inside `rgb` and `rgba` strings stay, because these are cut as text and not parsed into
// numbers.
test.each([
  ['#FFF', 0.5, 'rgba(255,255,255,0.5)'],
  ['#1A72FF', 0.1, 'rgba(26,114,255,0.1)'],
  ['rgba(26, 114, 255, 1)', 0.2, 'rgba(26, 114, 255,0.2)'],
  ['rgb(1, 2, 3)', 0.3, 'rgba(1, 2, 3,0.3)'],
  ['red', 0.5, 'red'],
  ['#12', 0.5, '#12'],
])('converts %s with alpha %s to %s', (color, alpha, expected) => {
  expect(colorToRGBA(color, alpha)).toBe(expected);
});
