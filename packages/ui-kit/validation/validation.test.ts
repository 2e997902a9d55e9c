/*
 * Runs the validators through one table of inputs, which works because they share a signature, and
 * checks the masking of phone numbers separately.
 */
import { phoneDesensitization, verifyIDCardNumber, verifyPhoneNumber, verifyUrlValid } from '.';

// The rejected values are near misses: a wrong second digit, one digit too many, a space in place
// of the hyphen or a trailing space.
test.each([
  [verifyPhoneNumber, '13812345678', true],
  [verifyPhoneNumber, '12812345678', false],
  [verifyPhoneNumber, '1a812345678', false],
  [verifyPhoneNumber, '138123456789', false],
  [verifyPhoneNumber, '010-1234567', true],
  [verifyPhoneNumber, '075512345678', true],
  [verifyPhoneNumber, '010 1234567', false],
  [verifyPhoneNumber, '', false],
  [verifyPhoneNumber, undefined, false],
  [verifyIDCardNumber, '123456789012345', true],
  [verifyIDCardNumber, '1234567890123456', false],
  [verifyIDCardNumber, '12345678901234567x', true],
  [verifyIDCardNumber, '123456789012345678 ', false],
  [verifyIDCardNumber, '', false],
  [verifyUrlValid, 'https://example.com/a', true],
  [verifyUrlValid, 'ftp://example.com/a', false],
  [verifyUrlValid, 'example.com/a', false],
  [verifyUrlValid, undefined, false],
])('%p(%p) returns %p', (verify, text, valid) => {
  expect(verify(text)).toBe(valid);
});

// The second row shows that only the first number is masked; "12345" is too short to match and
// stays unchanged.
test.each([
  ['张三 13812345678', '张三 138****5678'],
  ['13812345678 13912345678', '138****5678 13912345678'],
  ['12345', '12345'],
  [undefined, ''],
])('masks the phone number in %p', (text, masked) => {
  expect(phoneDesensitization(text)).toBe(masked);
});
