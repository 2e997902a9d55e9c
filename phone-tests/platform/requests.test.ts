// Uses React Native's own XMLHttpRequest. The other tests send their requests with Node.
globalThis.XMLHttpRequest = jest.requireActual('react-native/Libraries/Network/XMLHttpRequest').default;
const { createHttpClient }: typeof import('@pelloq/http/client') = require('@pelloq/http/client');

test.each([
  ['https://slow.example', '请求超时'],
  ['https://lost.example', '网络错误'],
])('reports a failed request to %s as "%s"', async (baseURL, message) => {
  const client = createHttpClient({ baseURL, settings: () => ({ timeout: 20, apikey: '' }) });
  await expect(client.post('/orders', {})).rejects.toMatchObject({ message });
});
