import { appendCookie, getAdParams, jsonKeysToCase } from './encoding';

test('a cookie name is added once unless forced', () => {
  expect(appendCookie('', 'a', '1')).toBe('a=1');
  expect(appendCookie('a=1', 'b', '2')).toBe('a=1; b=2');
  expect(appendCookie('a=1', 'a', '2')).toBe('a=1');
  expect(appendCookie('a=1', 'a', '2', true)).toBe('a=1; a=2');
});

test('the first piece of an advertisement address is dropped', () => {
  expect(getAdParams('type=1&id=2&url=a=b&flag')).toEqual({ id: '2', url: 'a', flag: undefined });
  expect(getAdParams('type=1')).toEqual({});
});

test('member names change case at every depth', () => {
  const answer = { Data: [{ UserName: '甲', 序号: 1 }], ok: null };
  expect(jsonKeysToCase(answer, 0)).toEqual({ data: [{ userName: '甲', 序号: 1 }], ok: null });
  expect(jsonKeysToCase(answer, 1)).toEqual({ Data: [{ UserName: '甲', 序号: 1 }], Ok: null });
});
