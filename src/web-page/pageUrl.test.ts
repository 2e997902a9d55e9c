/*
 * Pins the exact format: a second `?`, a trailing `&` and unencoded spaces are expected, and only
 * `undefined` leaves the URL unchanged.
 */
import { appendUnencodedParameters } from './pageUrl';

test.each([
  [undefined, 'https://example.com/a?b=1'],
  [{}, 'https://example.com/a?b=1?'],
  [{ a: 1, b: 'x y' }, 'https://example.com/a?b=1?a=1&b=x y&'],
])('appends the parameters %j', (parameters, address) => {
  expect(appendUnencodedParameters('https://example.com/a?b=1', parameters)).toBe(address);
});
