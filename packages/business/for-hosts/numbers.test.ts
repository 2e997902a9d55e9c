/*
 * Tries inclusive, string, empty and non-numeric bounds around 1.1.2, which counts as 1 ×
 * 1,000,000 + 1 × 1000 + 2 = 1001002.
 */
import { compareAppVersionRange } from './numbers';

test.each([
  [1001002, 1002000, '1.1.2', true],
  [1001003, undefined, '1.1.2', false],
  [undefined, '1001001', '1.1.2', false],
  [0, '', '0.0.1', true],
  ['x', 'y', '1.1.2', true],
])('the range from %s to %s includes version %s: %s', (min, max, version, inside) => {
  expect(compareAppVersionRange(min, max, version)).toBe(inside);
});
