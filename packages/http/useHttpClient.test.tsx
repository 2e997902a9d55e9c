import { renderHook, waitFor } from '@testing-library/react';
import { HttpClientContext, type HttpClientRequest } from './core';
import { createTestNetwork } from './testing';
import { useHttpClient } from './useHttpClient';

const absolute = ['https://elsewhere.test/a', 'HTTP://elsewhere.test', '//elsewhere.test/a', 'ftp://elsewhere.test'];

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => undefined));
afterEach(() => jest.restoreAllMocks());

function draw(request: HttpClientRequest) {
  const network = createTestNetwork();
  const { result, unmount } = renderHook(() => useHttpClient(request), { wrapper: network.wrapper });
  return { ...network, call: result.current, unmount };
}

test.each(absolute)('%s is refused when drawn and when called', async url => {
  expect(() => draw({ url })).toThrow('url 不能包含协议、域名、端口');
  const { call, requests } = draw({ url: '/a' });
  await expect(call({ url })).rejects.toThrow('url 不能包含协议、域名、端口');
  expect(requests).toEqual([]);
});

test('clients are found by name', async () => {
  const { client, requests } = createTestNetwork();
  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <HttpClientContext value={{ agw: client }}>{children}</HttpClientContext>
  );
  expect(() => renderHook(() => useHttpClient({ name: 'contract' }), { wrapper })).toThrow('http实例不存在：contract');
  const { result } = renderHook(() => useHttpClient({ name: 'agw', url: '/a' }), { wrapper });
  result.current();
  await waitFor(() => expect(requests).toHaveLength(1));
});

test.each([
  { parameters: { id: 7, channel: 'app' }, url: '/order/7/app' },
  { parameters: { id: 'a/b?c=1#', channel: '中' }, url: '/order/a%2Fb%3Fc%3D1%23/%E4%B8%AD' },
  { parameters: { id: 0, channel: 'x' }, url: '/order/0/x' },
])('fills the path: $url', async ({ parameters, url }) => {
  const { call, requests } = draw({ url: '/order/:id/:channel' });
  call({ parameters });
  await waitFor(() => expect(requests).toMatchObject([{ url }]));
});

test.each<Record<string, string>>([{}, { id: '' }, { id: '..' }])(
  'rejects a path without a usable value: %j',
  async parameters => {
    const { call, requests } = draw({ url: '/order/:id' });
    await expect(call({ parameters })).rejects.toThrow('url 缺少参数：id');
    expect(requests).toEqual([]);
  },
);

test('call options replace the defaults field by field', async () => {
  const { call, requests } = draw({ url: '/a', method: 'POST', option: { params: { a: 1 }, data: { x: 1 } } });
  call({ params: { b: 2 } });
  call({ method: 'PUT', url: '/b', data: [1] });
  await waitFor(() =>
    expect(requests).toMatchObject([
      { method: 'post', url: '/a?b=2', body: { x: 1 } },
      { method: 'put', url: '/b?a=1', body: [1] },
    ]),
  );
});

test('fields are as the app has typed them, unless the answer is to stay as it came', async () => {
  const user = { id: 1, name: null, mobile: 13800000001, loginName: 360, amount: 360 };
  const body = { data: { list: null, rows: [user, null], series: [1, null, 3] } };
  const { call, requests } = draw({ url: '/a' });
  const answers = [call(), call({ keepNulls: true })];
  await waitFor(() => expect(requests).toHaveLength(2));
  for (const request of requests) request.answer(body);
  const [shown, raw] = await Promise.all(answers);
  expect(shown.data).toStrictEqual({
    data: {
      list: undefined,
      rows: [{ id: 1, name: undefined, mobile: '13800000001', loginName: '360', amount: 360 }],
      series: [1, null, 3],
    },
  });
  expect(raw.data).toStrictEqual(body);
});

test('a screen that is gone hears nothing of its calls, unless they were to be finished', async () => {
  const { call, requests, unmount } = draw({ url: '/a' });
  const heard: string[] = [];
  const tell = (name: string) => heard.push(name);
  for (const allowCancel of [true, false]) {
    call({ allowCancel })
      .then(() => tell(`${allowCancel} answered`))
      .catch(() => tell(`${allowCancel} failed`))
      .finally(() => tell(`${allowCancel} ended`));
  }
  await waitFor(() => expect(requests).toHaveLength(2));

  unmount();
  expect(requests.map(request => request.cancelled)).toEqual([true, false]);
  requests[1].answer({});
  call().finally(() => tell('late call ended'));
  await waitFor(() => expect(heard).toContain('false ended'));
  expect(heard).toEqual(['false answered', 'false ended']);
  expect(requests).toHaveLength(2);
});
