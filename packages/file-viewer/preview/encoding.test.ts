/*
 * Covers Base64 padding, and 中 (U+4E2D) shrinking to byte 0x2D.
 */
import { encodeBase64 } from './encoding';

test.each([
  ['abc', 'YWJj'],
  ['ab', 'YWI='],
  ['a', 'YQ=='],
  ['中', 'LQ=='],
])('encodes "%s" as Base64', (text, encoded) => {
  expect(encodeBase64(text)).toBe(encoded);
});
