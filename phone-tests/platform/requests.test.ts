// Requests of other tests are sent by Node itself.
globalThis.XMLHttpRequest = jest.requireActual('react-native/Libraries/Network/XMLHttpRequest').default;
const { createHttpClient }: typeof import('@pelloq/http/client') = require('@pelloq/http/client');

test.each([
  ['https://slow.example', '请求超时'],
  ['https://lost.example', '网络错误'],
])('a request to %s fails with "%s"', async (baseURL, message) => {
  const client = createHttpClient({ baseURL, settings: () => ({ timeout: 20, apikey: '' }) });
  await expect(client.post('/orders', {})).rejects.toMatchObject({ message });
});
