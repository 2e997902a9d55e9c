/*
 * Checks digit grouping, negative amounts, decimals, which stay ungrouped, and the removal of
 * rounding errors.
 */
import { convertAmount } from './amount';

test.each([
  [0, '0万元'],
  [12, '12万元'],
  [-1234, '-1,234万元'],
  [1234567, '1,234,567万元'],
  [1234.5, '1,234.5万元'],
  [0.0123, '0.0123万元'],
  [990395613.2 / 10_000, '99,039.56132万元'],
])('formats %d as %s', (amount, text) => {
  expect(convertAmount(amount)).toBe(text);
});
