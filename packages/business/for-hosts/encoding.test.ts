/*
 * Pins down the edge cases of the string and JSON helpers: repeated cookie names, incomplete URL
 * parameters and keys that have no upper or lower case.
 */
import { appendCookie, getAdParams, jsonKeysToCase } from './encoding';

test('appendCookie adds a name only once, unless `force` is true', () => {
  expect(appendCookie('', 'a', '1')).toBe('a=1');
  expect(appendCookie('a=1', 'b', '2')).toBe('a=1; b=2');
  expect(appendCookie('a=1', 'a', '2')).toBe('a=1');
  expect(appendCookie('a=1', 'a', '2', true)).toBe('a=1; a=2');
});

// A value ends at its second "=", so "url=a=b" gives "a". A piece without "=" has the value
// undefined.
test('getAdParams ignores the text before the first "&"', () => {
  expect(getAdParams('type=1&id=2&url=a=b&flag')).toEqual({ id: '2', url: 'a', flag: undefined });
  expect(getAdParams('type=1')).toEqual({});
});

// Dates turn into ISO strings, because the copy goes through JSON. Only keys change, never values
// such as 甲.
test('jsonKeysToCase changes the case of keys at every depth', () => {
  const time = '2027-01-02T00:00:00.000Z';
  const answer = { Data: [{ UserName: '甲', 序号: 1, '': 2 }], ok: null, Time: new Date(time) };
  expect(jsonKeysToCase(answer, 0)).toEqual({ data: [{ userName: '甲', 序号: 1, '': 2 }], ok: null, time });
  expect(jsonKeysToCase(answer, 1)).toEqual({ Data: [{ UserName: '甲', 序号: 1, '': 2 }], Ok: null, Time: time });
});
