/*
 * Runs navigation commands from URL text to their visible effect: a dispatched navigation action,
 * an opened browser URL or a launched mini program. The `run` helper encodes a command as a URL,
 * so most cases pass through parsing and field validation as well as execution. Platform modules
 * are mocked, and all tests share one `dispatch` mock that is cleared before each of them.
 */
import { openURL } from '@pelloq/platform/links';
import { weChat } from '@pelloq/platform/wechat';
import { MiniProgramUtils } from './miniProgram';
import { useCmdNavigation } from './useCmdNavigation';

// Jest hoists these calls above the imports, so the tested modules receive the mocks too.
jest.mock('@pelloq/platform/links', () => ({ openURL: jest.fn() }));
jest.mock('@pelloq/platform/wechat', () => ({ weChat: { isInstalled: jest.fn(), launchMiniProgram: jest.fn() } }));

const dispatch = jest.fn();
const { openEmbeddedMiniProgram } = MiniProgramUtils;

/**
 * `useCmdNavigation` calls no React hooks itself, so it works here without a component. This
 * navigation has no `getRootState`, so "replace" isn't turned into "push".
 */
function run(action: string, data: object, options?: Parameters<typeof useCmdNavigation>[1]) {
  const { cmdParseNavigation } = useCmdNavigation(() => ({ dispatch }), options);
  return cmdParseNavigation(`app?a=${action}&d=${encodeURIComponent(JSON.stringify(data))}`);
}

// Clears recorded calls but keeps implementations, so a `mockResolvedValue` set in one test would
// still apply in later ones.
beforeEach(() => jest.clearAllMocks());

const web = { name: 'WebViewScreen', params: { url: 'https://a.example/b', title: '公告' } };

// Commands without a `type` count as "push". With the mapping Inner to Root, the screen "Inner"
// opens as route "Root" and its own name and params move one level down.
test.each([
  ['NATIVE_NAVIGATION', { name: 'A', params: { id: 1 } }, 'PUSH', { name: 'A', params: { id: 1 } }],
  ['NATIVE_NAVIGATION', { name: 'A', type: 'replace' }, 'REPLACE', { name: 'A' }],
  ['NATIVE_NAVIGATION', { name: 'A', type: 'navigate' }, 'NAVIGATE', { name: 'A' }],
  ['NATIVE_NAVIGATION', { name: 'Inner', params: 1 }, 'PUSH', { name: 'Root', params: { screen: 'Inner', params: 1 } }],
  ['OPEN_URL', { url: 'a.example/b', title: '公告' }, 'PUSH', web],
])('runs the command %s %j', async (action, data, type, payload) => {
  await run(action, data, { screenMiniApp: { Inner: 'Root' } });
  expect(dispatch).toHaveBeenCalledTimes(1);
  expect(dispatch.mock.calls[0][0]).toMatchObject({ type, payload });
});

// Calls `cmdNavigation` directly with a navigation object, whose single route makes
// `routes.length` equal 1.
test('pushes instead of replacing if only one screen is open', async () => {
  const getRootState = () => ({ routes: ['MainScreen'] });
  await useCmdNavigation({ dispatch, getRootState }).cmdNavigation({
    action: 'NATIVE_NAVIGATION',
    data: { name: 'A', type: 'replace' },
  });
  expect(dispatch.mock.calls[0][0].type).toBe('PUSH');
});

// The last case passes no `openEmbeddedMiniProgram`, so the command ends silently instead of
// rejecting.
test.each([
  ['NATIVE_NAVIGATION', {}],
  ['SOMETHING_ELSE', { name: 'A' }],
  ['OPEN_MINAPP', { userName: 'gh_1' }],
])('ignores the incomplete or unknown command %s %j', async (action, data) => {
  await run(action, data);
  expect(dispatch).not.toHaveBeenCalled();
  expect(weChat.launchMiniProgram).not.toHaveBeenCalled();
});

test('opens web URLs in the browser on request and rejects other URLs', async () => {
  await run('OPEN_URL', { url: 'http://a.example', mode: 'browser' });
  expect(openURL).toHaveBeenCalledWith('http://a.example');
  // The address check accepts no scheme but http and https, so the command rejects before
  // `openURL`, whose call count stays at 1.
  await expect(run('OPEN_URL', { url: 'intent://a.example', mode: 'browser' })).rejects.toThrow('URL无效');
  expect(openURL).toHaveBeenCalledTimes(1);
});

test('opens mini programs with their parameters or rejects with a message', async () => {
  const launch = () =>
    run('OPEN_MINAPP', { userName: 'gh_1', path: 'p?a=1', params: { b: 2, c: 3 } }, { openEmbeddedMiniProgram });
  // Must come before the mock below: until then `isInstalled` yields undefined, which counts as
  // not installed.
  await expect(launch()).rejects.toThrow('请安装微信后重试');
  jest.mocked(weChat.isInstalled).mockResolvedValue(true);
  jest.mocked(weChat.launchMiniProgram).mockResolvedValueOnce({ errCode: 0 });
  await launch();
  jest.mocked(weChat.launchMiniProgram).mockResolvedValueOnce(undefined);
  await launch();
  // The path already has a query, so b and c are joined to "p?a=1" with "&".
  expect(weChat.launchMiniProgram).toHaveBeenCalledWith({ userName: 'gh_1', path: 'p?a=1&b=2&c=3' });
  jest.mocked(weChat.launchMiniProgram).mockResolvedValueOnce({ errCode: -1, errStr: '用户取消' });
  await expect(launch()).rejects.toThrow('用户取消');
});
