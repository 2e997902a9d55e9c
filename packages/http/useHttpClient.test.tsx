/*
 * Checks the function that `useHttpClient` returns against a simulated network: which URLs it
 * refuses, how defaults and call options become a request, how responses are converted, and what
 * unmounting does to open calls. A request reaches the `requests` list some time after the call,
 * so tests wait for it there before they answer it with `respond`.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { HttpClientContext, type HttpClientRequest } from './core';
import { createTestNetwork } from './testing';
import { useHttpClient } from './useHttpClient';

/**
 * A check for a lowercase `http` prefix would catch just the first of these.
 */
const absolute = ['https://elsewhere.test/a', 'HTTP://elsewhere.test', '//elsewhere.test/a', 'ftp://elsewhere.test'];

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => undefined));
afterEach(() => jest.restoreAllMocks());

function renderClient(request: HttpClientRequest) {
  const network = createTestNetwork();
  const { result, unmount } = renderHook(() => useHttpClient(request), { wrapper: network.wrapper });
  return { ...network, call: result.current, unmount };
}

test.each(absolute)('throws for the URL %s when rendered and when called', async url => {
  expect(() => renderClient({ url })).toThrow('url 不能包含协议、域名、端口');
  // The hook gets a valid URL here, so the error must come from checking the URL of the call.
  const { call, requests } = renderClient({ url: '/a' });
  await expect(call({ url })).rejects.toThrow('url 不能包含协议、域名、端口');
  expect(requests).toEqual([]);
});

test('finds a client by its name', async () => {
  const { client, requests } = createTestNetwork();
  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <HttpClientContext value={{ agw: client }}>{children}</HttpClientContext>
  );
  expect(() => renderHook(() => useHttpClient({ name: 'contract' }), { wrapper })).toThrow('http实例不存在：contract');
  const { result } = renderHook(() => useHttpClient({ name: 'agw', url: '/a' }), { wrapper });
  result.current();
  await waitFor(() => expect(requests).toHaveLength(1));
});

// Encoding keeps a value within its path segment: unencoded, the `/`, `?` and `#` of the second
// `id` would start a new segment, a query and a fragment. The `id` 0 must count as a value
// although it is falsy.
test.each([
  { parameters: { id: 7, channel: 'app' }, url: '/order/7/app' },
  { parameters: { id: 'a/b?c=1#', channel: '中' }, url: '/order/a%2Fb%3Fc%3D1%23/%E4%B8%AD' },
  { parameters: { id: 0, channel: 'x' }, url: '/order/0/x' },
])('fills in the placeholders of a path: $url', async ({ parameters, url }) => {
  const { call, requests } = renderClient({ url: '/order/:id/:channel' });
  call({ parameters });
  await waitFor(() => expect(requests).toMatchObject([{ url }]));
});

// `..` is refused like a missing value, because URL resolution would turn `/order/..` into `/`.
test.each<Record<string, string>>([{}, { id: '' }, { id: '..' }])(
  'rejects invalid values for a placeholder: %j',
  async parameters => {
    const { call, requests } = renderClient({ url: '/order/:id' });
    await expect(call({ parameters })).rejects.toThrow('url 缺少参数：id');
    expect(requests).toEqual([]);
  },
);

test('replaces the default options field by field', async () => {
  const { call, requests } = renderClient({ url: '/a', method: 'POST', option: { params: { a: 1 }, data: { x: 1 } } });
  // `params` is replaced as a whole, so `a=1` is gone from the first URL, while the method and the
  // data still come from the defaults.
  call({ params: { b: 2 } });
  call({ method: 'PUT', url: '/b', data: [1] });
  await waitFor(() =>
    expect(requests).toMatchObject([
      { method: 'post', url: '/a?b=2', body: { x: 1 } },
      { method: 'put', url: '/b?a=1', body: [1] },
    ]),
  );
});

test('converts null and numeric names in a response, except with `keepNulls`', async () => {
  // `loginName` and `amount` have the same value, so only the field name can decide which one
  // becomes a string.
  const user = { id: 1, name: null, mobile: 13800000001, loginName: 360, amount: 360 };
  const body = { data: { list: null, rows: [user, null], series: [1, null, 3] } };
  const { call, requests } = renderClient({ url: '/a' });
  const responses = [call(), call({ keepNulls: true })];
  await waitFor(() => expect(requests).toHaveLength(2));
  for (const request of requests) request.respond(body);
  const [shown, raw] = await Promise.all(responses);
  // `toStrictEqual` tells an `undefined` field from an absent one. A null is dropped from the list
  // of objects but kept in the list of numbers.
  expect(shown.data).toStrictEqual({
    data: {
      list: undefined,
      rows: [{ id: 1, name: undefined, mobile: '13800000001', loginName: '360', amount: 360 }],
      series: [1, null, 3],
    },
  });
  expect(raw.data).toStrictEqual(body);
});

test('cancels requests when the screen closes, except with `allowCancel: false`', async () => {
  const { call, requests, unmount } = renderClient({ url: '/a' });
  const handled: string[] = [];
  const add = (name: string) => handled.push(name);
  for (const allowCancel of [true, false]) {
    call({ allowCancel })
      .then(() => add(`${allowCancel} answered`))
      .catch(() => add(`${allowCancel} failed`))
      .finally(() => add(`${allowCancel} ended`));
  }
  await waitFor(() => expect(requests).toHaveLength(2));

  unmount();
  expect(requests.map(request => request.cancelled)).toEqual([true, false]);
  requests[1].respond({});
  // A promise that never settles skips even `finally`. So the cancelled call and this late one
  // leave no entry in `handled`, and the late one sends no request.
  call().finally(() => add('late call ended'));
  await waitFor(() => expect(handled).toContain('false ended'));
  expect(handled).toEqual(['false answered', 'false ended']);
  expect(requests).toHaveLength(2);
});
