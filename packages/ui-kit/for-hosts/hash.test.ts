import { hashcode, hashcodeByStr } from './hash';

test('hashes wrap to 32 bits with sign, and empty values give 0', () => {
  expect(hashcodeByStr('abc')).toBe(96354);
  expect(hashcodeByStr('polygenelubricants')).toBe(-2147483648);
  expect([hashcodeByStr(), hashcode(''), hashcode(0), hashcode(false)]).toEqual([0, 0, 0, 0]);
  expect(hashcode({ id: 1 })).toBe(hashcodeByStr('{"id":1}'));
});
