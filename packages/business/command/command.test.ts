/*
 * Checks how command links are read, written and rewritten, and which web addresses are accepted.
 * `parse` is the center: the tests for `stringify` read their result back with it, and most of the
 * others compare its output for links assembled here. Data travels in such a link as
 * percent-encoded JSON, which `encode` produces.
 */
import { genUrl_C, parse, setTrustedCommandHosts, stringify } from './commandUrl';
import { MiniProgramUtils } from './miniProgram';
import { toValidWebUrl } from './toValidWebUrl';

const encode = (value: unknown) => encodeURIComponent(JSON.stringify(value));
/**
 * Expected wherever a link's data has no `type` of its own. A given type such as "replace" is
 * kept.
 */
const push = { type: 'push' };

describe('parse', () => {
  // The host list outlives a single call, so it is set once before these tests. The "h5"
  // expectation below depends on it.
  beforeAll(() => setTrustedCommandHosts(['https://app.example']));

  // Covers a missing action, data that was encoded twice, and JSON that wasn't encoded at all. In
  // the last case a plus sign is read as a space and `%2B` as a plus sign.
  test.each([
    ['?a=OPEN_URL', 'OPEN_URL', push],
    ['x://host/path?', 'NATIVE_NAVIGATION', push],
    [`app?d=${encode({ name: 'A', type: 'replace' })}`, 'NATIVE_NAVIGATION', { name: 'A', type: 'replace' }],
    [
      `app?d=${encodeURIComponent(encode({ title: '集采 计划' }))}`,
      'NATIVE_NAVIGATION',
      { ...push, title: '集采 计划' },
    ],
    ['app?d={"title":"a+b%2Bc"}', 'NATIVE_NAVIGATION', { ...push, title: 'a b+c' }],
  ])('parses the command %s', (text, action, data) => {
    expect(parse(text)).toEqual({ action, data, custom: null, appType: null });
  });

  test.each([undefined, '', 'https://app.example/path', 'app?d={"name"', 'app?a=100%25'])('rejects %s', text => {
    expect(parse(text)).toBeNull();
  });

  // `toBeNull` doesn't accept undefined, so the last two links still have to parse and only lose
  // their app type. One host merely begins with the configured one, the other link has no scheme.
  test('accepts an app type only from the app’s own web hosts', () => {
    expect(parse('https://app.example/x?t=h5')?.appType).toBe('h5');
    expect(parse('https://app.example.evil.example/x?t=h5')?.appType).toBeNull();
    expect(parse('app.example?t=h5')?.appType).toBeNull();
  });

  test('removes fields that only the app itself may set, at any depth', () => {
    const params = {
      url: 'https://a.example',
      customParams: { a: 1 },
      webviewInitOpt: { userAgent: 'x' },
      navigationOpt: { headerShown: false },
      cancelCallback: 'a',
      submitAction: 'a',
    };
    // The fields sit two levels deep, as they do in a link to a screen inside a mini app.
    const nested = { name: 'SomeMiniApp', params: { screen: 'WebViewScreen', params } };
    expect(parse(`app?d=${encode(nested)}`)?.data.params).toEqual({
      screen: 'WebViewScreen',
      params: { url: 'https://a.example' },
    });
  });
});

test('converts text fields to strings or removes them, at any depth', () => {
  // `routerTitle` 2026 becomes "2026", while the object in `url` and the array in `title` are
  // dropped. The number in `item.id` stays a number, because only certain fields are treated as
  // text.
  const data = { name: 'A', url: { a: 1 }, params: { title: ['a'], routerTitle: 2026, onDone: 1, item: { id: 1 } } };
  // `toStrictEqual` tells a missing key from one set to undefined, so the removed fields really
  // have to be gone.
  expect(parse(`app?d=${encode(data)}`)?.data).toStrictEqual({
    ...push,
    name: 'A',
    params: { routerTitle: '2026', item: { id: 1 } },
  });
});

describe('custom props in a link to a low-code page', () => {
  // `layers` encodes the data, once by default. A test can pass its own function to encode it
  // twice.
  const read = (customProps: unknown, layers = encode) => {
    const params = { screen: 'ApprovalBillDetailScreen', params: { formCode: 'contract', customProps } };
    return parse(`app?d=${layers({ name: 'AuditCenterMiniApp', params })}`)?.data.params;
  };
  const telling = (customProps?: string) => ({
    screen: 'ApprovalBillDetailScreen',
    params: { formCode: 'contract', customProps },
  });

  // Accepted props have to come back character for character, not parsed and written again.
  test.each([
    '{"bizId":"520016","source":2,"isAudit":true}',
    '{"bizId":"WZ/2026/0005","orgCode":"0001.0003","key":"MTI=","share":0.5,"rate":"1.5"}',
    '{"day":"2026/01/05","time":"2026-01-05 08:30","moment":"2026-01-05T08:30:00.000Z"}',
    '{}',
  ])('%s is accepted', text => {
    expect(read(text)).toEqual(telling(text));
  });

  // One unsuitable value discards all props: the result is "{}", not the remaining fields. Several
  // cases show their real content only after the JSON escapes or the percent encoding are
  // resolved, so comparing the raw text wouldn't be enough.
  test.each([
    ['a parameter for all requests', '{"_axiosBaseParams":{"amount":1}}'],
    ['a list', '{"rows":["1"]}'],
    ['URLs of other services', '{"url":"other","oss":"other","env":"qa"}'],
    ['a URL', '{"api":"https://a.example"}'],
    ['a URL in upper case', '{"api":" HTTPS:localhost"}'],
    ['a URL without a scheme', '{"api":"//localhost"}'],
    ['a URL with Unicode escapes', '{"api":"\\u002f\\u002flocalhost"}'],
    ['a URL with backslashes', '{"api":"\\\\\\\\localhost"}'],
    ['an encoded URL', '{"api":"%252F%252Flocalhost"}'],
    ['a URL with a line break', '{"api":"/\\n/localhost"}'],
    ['a host name', '{"api":"a.example"}'],
    ['a JavaScript URL', '{"api":"javascript:alert(1)"}'],
    ['an additional path segment', '{"bizId":"5/delete"}'],
    ['a parent directory in a path', '{"bizId":".."}'],
    ['an additional query parameter', '{"bizId":"1&amount=1"}'],
    ['JSON in a string', '{"props":"{\\"amount\\":1}"}'],
    ['a `__proto__` object', '{"__proto__":{"_axiosBaseParams":{"amount":1}}}'],
  ])('%s is removed', (_case, text) => {
    expect(read(text)).toEqual(telling('{}'));
    expect(read(text, value => encodeURIComponent(encode(value)))).toEqual(telling('{}'));
    // Arrays have to be removed as well, because an array with one string becomes that string when it is converted.
    expect(read([text])).toEqual(telling());
  });
});

test.each([
  ['app', 'app?a=OPEN_URL'],
  ['app?', 'app?a=OPEN_URL'],
  ['app?x=1', 'app?x=1&a=OPEN_URL'],
])('stringify adds a command to the URL %s', (url, start) => {
  // The values contain characters that have a meaning in a query (`?`, `&`, `=`, `+`) and a
  // non-ASCII one. All have to survive being written and read back.
  const data = { url: 'https://a.example/?b=1&c=二', title: 'a+b' };
  const text = stringify(url, 'OPEN_URL', data, { from: 'push' });
  expect(text.startsWith(`${start}&d=`)).toBe(true);
  expect(parse(text)).toMatchObject({ data, custom: { from: 'push' } });
});

// Only undefined is left out. An empty object is still written, as `b=%7B%7D`.
test('genUrl_C omits missing data from a deep link', () => {
  const start = 'https://app.example/tandrelr?a=NATIVE_NAVIGATION';
  expect(genUrl_C(undefined, undefined, 'https://app.example')).toBe(start);
  expect(genUrl_C({ name: '甲' }, {}, 'https://app.example')).toBe(`${start}&d=${encode({ name: '甲' })}&b=%7B%7D`);
});

test('hanleUrlTicket moves the sign-in ticket into the parameters of the command', () => {
  const { hanleUrlTicket } = MiniProgramUtils;
  const address = `https://p.example/x?a=OPEN_MINAPP&d=${encode({ path: 'p', params: { id: 1 } })}&t=h5`;
  // All text after `authTicket=` belongs to the ticket, so `&x=2` ends up in it instead of
  // becoming a parameter of its own. The app type is missing from the result.
  const moved = hanleUrlTicket(`${address}&authTicket=T1&x=2`);
  expect(moved).toBe(
    `https://p.example/x?a=OPEN_MINAPP&d=${encode({ ...push, path: 'p', params: { id: 1, authTicket: 'T1&x=2' } })}`,
  );
  // A command without a ticket is returned unchanged, whereas an address that isn't a command
  // gives null.
  expect(hanleUrlTicket(address)).toBe(address);
  expect(hanleUrlTicket('https://p.example/authTicket=T1')).toBeNull();
});

describe('toWebAddress', () => {
  test.each([
    ['a.example', 'https://a.example'],
    ['HTTP://A-b.Example:80/a/~b?d=1;e=%20#f', 'HTTP://A-b.Example:80/a/~b?d=1;e=%20#f'],
    ['http://127.0.0.1:4010/pages/a.html', 'http://127.0.0.1:4010/pages/a.html'],
  ])('accepts %s', (text, address) => {
    expect(toValidWebUrl(text)).toBe(address);
  });

  test.each([
    undefined,
    '',
    'localhost',
    'javascript:alert(1)',
    'ftp://a.example',
    'file:///etc/hosts',
    'https://-a.example',
    'https://a.example/?next=https://b.example',
    'https://a.example/ b',
  ])('rejects %s', text => {
    expect(toValidWebUrl(text)).toBeUndefined();
  });

  // The quotation mark makes the text invalid only at its very end, after 50,000 repetitions. A
  // pattern that backtracks would retry the run in many ways and exceed the limit, which covers
  // both calls together.
  test.each(['a', 'a-', 'a.', 'a.a/', '1.', '/#'])('rejects long runs of "%s" quickly', part => {
    const start = performance.now();
    expect(toValidWebUrl(`a.example/${part.repeat(50_000)}"`)).toBeUndefined();
    expect(toValidWebUrl(`${part.repeat(50_000)}"`)).toBeUndefined();
    expect(performance.now() - start).toBeLessThan(500);
  });
});
