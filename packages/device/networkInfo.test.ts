/*
 * Checks the network lookup and its hook with mocked requests and device calls. A lookup first
 * fetches the start page, whose iframe leads to a second page with the addresses, so the tests
 * control it by filling `pages` for these two URLs.
 */
import { renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { getNetworkInfo, useNetworkInfo } from '.';
import { Device } from './Device';

const service = 'http://ip.example/start';
/**
 * Response bodies by URL. A URL without an entry yields undefined, which the lookup rejects
 * because it isn't text.
 */
const pages: Record<string, unknown> = {};

// Jest moves this call above the imports, so the factory repeats the address instead of using
// `service`.
jest.mock('@pelloq/application', () => ({
  useApplicationContext: () => ({ config: { ipInformationUrl: 'http://ip.example/start' } }),
}));

beforeEach(() => {
  pages[service] = "<iframe src='http://x7.ip.example/'></iframe>";
  jest.spyOn(axios, 'get').mockImplementation(async url => ({ data: pages[url] }));
  jest.spyOn(Device, 'domainResolutionIP').mockResolvedValue('10.0.0.7');
  jest.spyOn(Device, 'ping').mockResolvedValue('23');
});
afterEach(() => jest.restoreAllMocks());

test.each([
  {
    page: '您的IP地址信息: 203.0.113.9 广东省深圳市 电信<br>您的DNS地址信息: 198.51.100.2 广东省广州市<br>',
    found: {
      publicIp: '203.0.113.9',
      publicAddress: '广东省深圳市',
      dnsIp: '198.51.100.2',
      dnsAddress: '广东省广州市',
    },
  },
  {
    page: '您的DNS地址信息: 198.51.100.2<br>',
    found: { publicIp: '', publicAddress: '', dnsIp: '198.51.100.2', dnsAddress: '' },
  },
])('parses the IP addresses in "$page"', async ({ page, found }) => {
  pages['http://x7.ip.example'] = page;
  await expect(getNetworkInfo('vantrelo.example', service)).resolves.toEqual({
    ...found,
    domainIp: '10.0.0.7',
    pingTime: '23',
  });
});

test('rejects a response that is not a web page and keeps the state empty', async () => {
  pages[service] = { error: 'busy' };
  await expect(getNetworkInfo('vantrelo.example', service)).rejects.toThrow('解析错误');
  const { result } = renderHook(() => useNetworkInfo('vantrelo.example'));
  // The direct call and the hook each stop after the start page, which makes two requests. Waiting
  // for the second ensures that the hook has started its lookup.
  await waitFor(() => expect(axios.get).toHaveBeenCalledTimes(2));
  expect(result.current.publicIp).toBe('');
});

test('ignores a late response for the previous domain', async () => {
  pages['http://x7.ip.example'] = '';
  const ping: Record<string, (time: string) => void> = {};
  // Each ping stays pending until the test resolves it by domain, so the answers can arrive in
  // reverse order.
  jest.mocked(Device.ping).mockImplementation(domain => new Promise(resolve => (ping[domain] = resolve)));
  const { result, rerender } = renderHook(({ domain }) => useNetworkInfo(domain), { initialProps: { domain: 'a' } });
  await waitFor(() => expect(ping.a).toBeDefined());
  rerender({ domain: 'b' });
  await waitFor(() => expect(ping.b).toBeDefined());
  ping.b('2');
  await waitFor(() => expect(result.current.pingTime).toBe('2'));
  ping.a('1');
  // Gives the late answer time to reach the hook. Checking at once would pass even if the hook
  // accepted it.
  await new Promise(resolve => setTimeout(resolve, 10));
  expect(result.current.pingTime).toBe('2');
});
