/*
 * Runs the HTTP client against a real server on the local machine, so that the checks cover what
 * is actually transmitted. The server records each request in `sent` and answers as `nextResponse`
 * says; both are reset before each test, and `localStorage` is cleared. A test first stores
 * consent or a sign-in and sets the response, then sends a request and checks the recorded
 * request, the resulting error or the calls of the mocked handlers.
 */
import { KeyValueStorage } from '@pelloq/platform/storage';
import { md5 } from 'js-md5';
import { KEY_PRIVACY_AGREE, KEYS_USER_TOKEN } from '../session';
import { createHttpClient, type HttpClientOptions } from './createHttpClient';

// Loaded without `import`, because the app's TypeScript settings don't include Node's types.
const { createServer } = jest.requireActual('node:http');
type Headers = Record<string, string | undefined>;
type Incoming = { method: string; url: string; headers: Headers };
type Outgoing = { writeHead(status: number, headers: Headers): Outgoing; end(body?: string): void };

/**
 * Written out instead of imported, so that a change to `loginRequestPath` makes the test of code
 * 403 fail.
 */
const loginPath = '/api/hesper/v1/login/mobile/appLogin';
const tokenNames = ['token', 'x-pelloq-auth-ostrel-token', 'x-pelloq-auth-token', 'x-pelloq-auth-palvex-token'];
/**
 * In lower case, because Node converts the names of incoming headers.
 */
const deviceNames = ['x-device', 'x-device-id', 'app', 'source-domain', 'if-none-match'];

let server: ReturnType<typeof createServer>;
let baseURL: string;
let sent: Incoming[];
/**
 * Status 0 means that no answer comes. Without a status the answer is 200, and without a body it
 * is {}. `before` runs while the client is still waiting.
 */
let nextResponse: { status?: number; body?: unknown; before?: () => void };

beforeAll(async () => {
  server = createServer((request: Incoming, response: Outgoing) => {
    // The client's own headers make a cross-origin request need a preflight. Repeating the
    // requested names permits whichever headers the client adds.
    const cors = {
      connection: 'close',
      'access-control-allow-origin': '*',
      'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '',
    };
    // Preflights are answered before the recording, so `sent` holds just the requests that the
    // tests made.
    if (request.method === 'OPTIONS') return response.writeHead(204, cors).end();
    sent.push(request);
    nextResponse.before?.();
    if (nextResponse.status === 0) return;
    response.writeHead(nextResponse.status ?? 200, { ...cors, 'content-type': 'application/json' });
    response.end(JSON.stringify(nextResponse.body ?? {}));
  });
  // Port 0 lets the system choose a free port, which is known once the server listens.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  baseURL = `http://127.0.0.1:${server.address().port}/service`;
});

afterAll(() => {
  // `close` alone would wait for open connections, such as those of requests left without an
  // answer.
  server.closeAllConnections();
  server.close();
});

beforeEach(() => {
  localStorage.clear();
  sent = [];
  nextResponse = {};
});

function signIn(accToken: string) {
  KeyValueStorage.setItem(KEYS_USER_TOKEN, JSON.stringify({ accToken, palvexToken: `${accToken}-palvex` }));
}

/**
 * `options` comes last and can replace the defaults, but the returned mocks are always the default
 * ones. `onRefused` returns true, as if it had told the user.
 */
function createClient(options: Partial<HttpClientOptions> = {}) {
  const handlers = { tokenInvalid: jest.fn(), onSignInExpired: jest.fn(), onRefused: jest.fn(() => true) };
  const settings = () => ({ timeout: 0, apikey: 'app-key' });
  return { ...handlers, client: createHttpClient({ baseURL, settings, ...handlers, ...options }) };
}

describe('headers', () => {
  test('change with the consent and the sign-in', async () => {
    const { client } = createClient();
    const namesSent = async () => {
      await client.get('/a', { headers: { apikey: 'own', token: 'own' } });
      const { headers } = sent[sent.length - 1];
      return { apikey: headers.apikey, device: deviceNames.filter(name => headers[name]), token: headers.token };
    };

    // The client replaces the caller's `apikey`. The caller's `token` stays, because without a
    // sign-in there is none to replace it.
    expect(await namesSent()).toEqual({ apikey: 'app-key', device: [], token: 'own' });
    // The stored text 'false' is a non-empty string, so the mere presence of an entry must not
    // count as consent.
    KeyValueStorage.setItem(KEY_PRIVACY_AGREE, 'false');
    expect(await namesSent()).toMatchObject({ device: [] });
    KeyValueStorage.setItem(KEY_PRIVACY_AGREE, 'true');
    signIn('first');
    expect(await namesSent()).toEqual({ apikey: 'app-key', device: deviceNames, token: 'first' });
    signIn('second');
    expect(await namesSent()).toMatchObject({ token: 'second' });
  });

  test('contain no token while no user is signed in', async () => {
    await createClient().client.get('/a');
    // Checks with `in`, so that a token header with an empty value would fail too.
    expect([...tokenNames, 'user-scope-type'].filter(name => name in sent[0].headers)).toEqual([]);
  });

  test('are only sent to the base URL, whatever the caller passes', async () => {
    const { client } = createClient();
    // Either option could lead axios to the other host. The client overrides both, so the URL is
    // appended to the base URL as a path: /service/elsewhere.test/a.
    await client.get('//elsewhere.test/a', { baseURL: 'http://elsewhere.test', allowAbsoluteUrls: true });
    expect(sent[0].url).toMatch(/^\/service\//);
  });
});

describe('signature', () => {
  const kelbrin = { token: 'kt', secretKey: 'ks' };
  // Reads the first recorded request, so a test that sends several has to empty `sent` in between.
  const query = () => Object.fromEntries(new URL(sent[0].url, baseURL).searchParams);

  test.each([
    { params: { b: 2, a: 1, c: undefined }, signed: 'a=1&b=2', token: 'kt' },
    { params: undefined, signed: '', token: 'kt' },
    { params: { token: 'own', b: 1 }, signed: 'b=1&token=own', token: 'own' },
  ])('covers "$signed"', async ({ params, signed, token }) => {
    const settings = () => ({ timeout: 0, apikey: '', kelbrin: { ...kelbrin, baseUrl: baseURL } });
    await createClient({ settings }).client.get('/keys', { params });
    const { timestamp, sign } = query();
    // The hash starts with the configured token even if the caller passes another. In the third
    // case the caller's token is signed as a parameter: ktks, the timestamp, then b=1&token=own.
    expect(sign).toBe(md5(`ktks${timestamp}${signed}`));
    expect(query().token).toBe(token);
  });

  test('keeps a signature from the caller, and is not added for other services', async () => {
    const settings = (baseUrl: string) => () => ({ timeout: 0, apikey: '', kelbrin: { ...kelbrin, baseUrl } });
    await createClient({ settings: settings(baseURL) }).client.get('/keys', { params: { sign: 'own' } });
    // The exact comparison also shows that no `timestamp` is added to a signature from the caller.
    expect(query()).toEqual({ sign: 'own', token: 'kt' });
    for (const baseUrl of ['', 'https://elsewhere.test/']) {
      sent = [];
      await createClient({ settings: settings(baseUrl) }).client.get('/keys');
      expect(query()).toEqual({});
    }
  });
});

describe('failures', () => {
  test('reject with a message for the user', async () => {
    const { client } = createClient();
    nextResponse = { status: 500 };
    // The anchored pattern compares the whole message, whereas a string would match any part of
    // it.
    await expect(client.get('/a')).rejects.toThrow(/^系统错误$/);
    nextResponse = { status: 0 };
    // The limit of the request takes precedence over the 0 from the settings, which would mean no
    // limit.
    await expect(client.get('/a', { timeout: 50 })).rejects.toThrow(/^请求超时$/);
    const { client: unreachable } = createClient({ baseURL: 'http://127.0.0.1:1' });
    const log = jest.spyOn(console, 'error').mockImplementation(() => undefined);
    await expect(unreachable.get('/a')).rejects.toThrow(/^网络错误$/);
    log.mockRestore();
  });

  test('include timeouts, whose limit comes from the settings', async () => {
    nextResponse = { status: 0 };
    const { client } = createClient({ settings: () => ({ timeout: 50, apikey: '' }) });
    await expect(client.get('/a')).rejects.toThrow('请求超时');
  });

  test.each([
    { body: { desc: '已下线', error_msg: 'x' }, message: '已下线' },
    { body: { error_msg: '无效' }, message: '无效' },
    { body: {}, message: '登录信息已过期\n请重新登录' },
  ])('with status 401 sign out and show "$message"', async ({ body, message }) => {
    // The request carries this token, so the 401 concerns the stored sign-in and ends it.
    signIn('first');
    nextResponse = { status: 401, body };
    const { client, tokenInvalid, onSignInExpired } = createClient();
    // Compares the property, because `toThrow('')` would accept any message. The text goes to
    // `onSignInExpired` instead.
    await expect(client.get('/a')).rejects.toMatchObject({ message: '' });
    expect(KeyValueStorage.getItem(KEYS_USER_TOKEN)).toBeUndefined();
    expect(tokenInvalid.mock.calls).toEqual([[401]]);
    expect(onSignInExpired.mock.calls).toEqual([[message]]);
  });

  test('with status 401 for an earlier sign-in keep the current one', async () => {
    signIn('first');
    // The request leaves with the token 'first', and 'second' is stored before the 401 arrives.
    // The tokens differ, so the new sign-in must survive.
    nextResponse = { status: 401, before: () => signIn('second') };
    const { client, tokenInvalid, onSignInExpired } = createClient();
    await expect(client.get('/a')).rejects.toMatchObject({ message: '' });
    expect(KeyValueStorage.getItem(KEYS_USER_TOKEN)).toContain('second');
    expect(tokenInvalid).not.toHaveBeenCalled();
    expect(onSignInExpired).not.toHaveBeenCalled();
  });

  test('with code 403 report the missing permission, except for the login', async () => {
    const { client, onRefused } = createClient();
    // The HTTP status is 200 here, so the call resolves and the 403 is found in the body.
    nextResponse = { body: { code: 403, desc: 'no' } };
    await expect(client.post(loginPath)).resolves.toMatchObject({ data: { desc: 'no' } });
    expect(onRefused).toHaveBeenCalledTimes(0);
    await expect(client.post('/a')).resolves.toMatchObject({ data: { desc: 'no' } });
    expect(onRefused).toHaveBeenCalledTimes(1);
    // Now the HTTP status itself is 403, so the call rejects. The message is empty because
    // `onRefused` returns true.
    nextResponse = { status: 403 };
    await expect(client.post('/a')).rejects.toMatchObject({ message: '' });
    expect(onRefused).toHaveBeenCalledTimes(2);

    // With false the handler leaves it to the error to inform the user. The response has no text
    // yet, which gives the general message.
    onRefused.mockReturnValue(false);
    await expect(client.post('/a')).rejects.toMatchObject({ message: '系统错误' });
    nextResponse = { status: 403, body: { message: '该帐号已停用' } };
    await expect(client.post('/a')).rejects.toMatchObject({ message: '该帐号已停用' });
  });
});
