/*
 * Covers both sides of 10,000, where the unit changes, and whole amounts, whose zeros before the
 * point must stay.
 */
import { orderAmount } from './orderAmount';

test.each([
  [undefined, '-'],
  [0, '0元'],
  [9999.99, '9999.99元'],
  [10_000, '1万元'],
  [10_000.07, '1.000007万元'],
  [25_000, '2.5万元'],
  [123_456.78, '12.345678万元'],
  [1_000_000, '100万元'],
])('formats %s yuan as %s', (yuan, text) => expect(orderAmount(yuan)).toBe(text));
