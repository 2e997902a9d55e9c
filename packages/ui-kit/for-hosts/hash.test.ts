/*
 * Pins known hash values, including the lowest signed 32-bit number.
 */
import { hashcode, hashcodeByStr } from './hash';

test('returns signed 32-bit hashes, and 0 for empty values', () => {
  // (97 * 31 + 98) * 31 + 99 = 96354.
  expect(hashcodeByStr('abc')).toBe(96354);
  expect(hashcodeByStr('polygenelubricants')).toBe(-2147483648);
  expect([hashcodeByStr(), hashcode(''), hashcode(0), hashcode(false)]).toEqual([0, 0, 0, 0]);
  expect(hashcode({ id: 1 })).toBe(hashcodeByStr('{"id":1}'));
});
