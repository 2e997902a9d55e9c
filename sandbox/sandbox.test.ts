/** @jest-environment node */
import { afterAll, beforeAll, expect, jest, test } from '@jest/globals';
import settings from '../settings/sandbox.json';
import { md5 } from './hash';
import { startSandbox } from './server';

const { common } = settings;
let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let origin: string;

beforeAll(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Port 0 lets the system choose a free port, so the address is known only after the start.
  sandbox = await startSandbox({ port: 0 });
  origin = `http://127.0.0.1:${sandbox.port}`;
});

afterAll(() => sandbox.close());

/**
 * An undefined body stays undefined in `JSON.stringify`, so `/expire` is called without content.
 */
const post = (path: string, body: unknown) =>
  fetch(origin + path, {
    method: 'POST',
    headers: { apikey: common.apikey, 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });

/**
 * Returns the parsed body for rejected sign-ins too, so tests can check the error message.
 */
async function signIn(password: string) {
  const form = { loginType: 1, loginName: 'supplier', password: md5(password), agreementFlag: 2 };
  const answer = await post(`${common.hesperUrl}/api/hesper/v1/login/mobile/appLogin`, form);
  return answer.json();
}

test('lets signed-in users call the services until the sign-in expires', async () => {
  expect(await signIn('wrong')).toMatchObject({ success: false, desc: '账号或密码错误' });
  const { data } = await signIn('Abc12345');
  const headers = {
    apikey: common.apikey,
    token: data.token,
    'x-pelloq-auth-token': data.token,
    'x-pelloq-auth-ostrel-token': data.token,
    'x-pelloq-auth-palvex-token': data.palvexCookie,
    'user-scope-type': '2',
  };
  // The path stays the same while the service prefix varies: the user is found under one prefix,
  // and the other answers 404.
  const ask = (client: string) => fetch(`${origin}${client}/ifs/ostrel/app/client/v1/user/currentUser`, { headers });

  const answer = await ask(common.ucenterUrl);
  expect(await answer.json()).toMatchObject({ data: { loginName: 'supplier' } });
  expect((await ask(common.quarnUrl)).status).toBe(404);

  await post('/__sandbox/expire', undefined);
  // The headers still carry the old token, which the sandbox now refuses.
  expect((await ask(common.ucenterUrl)).status).toBe(401);
  expect((await signIn('Abc12345')).data.token).not.toBe(data.token);
});

test('overrides responses for the requested number of requests', async () => {
  const page = `${origin}/pages/service.html`;
  // The newest matching override wins. The first fetch therefore meets the dropped connection
  // added second, which is then used up, and the next fetch gets 503.
  await post('/__sandbox/answers', { path: '/service*', status: 503, times: 1 });
  await post('/__sandbox/answers', { path: '/service.html', drop: true, times: 1 });
  await expect(fetch(page)).rejects.toThrow();
  // Matches only the sign-in, so the 503 for the page remains in place.
  await post('/__sandbox/answers', { path: '/api/hesper/*', drop: true, times: 1 });
  await expect(signIn('Abc12345')).rejects.toThrow();
  expect((await fetch(page)).status).toBe(503);
  expect((await fetch(page)).status).toBe(200);

  const requests = await (await fetch(`${origin}/__sandbox/requests`)).json();
  const pages = requests.filter(({ path }: { path: string }) => path === '/service.html');
  // Three entries are expected because the dropped request is logged as well as the 503 and the
  // 200.
  expect(pages).toMatchObject(Array(3).fill({ method: 'GET' }));
});
