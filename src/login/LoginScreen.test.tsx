/*
 * Tests the login screen as a user meets it, inside a real stack navigator with stub pages behind
 * it. Each test calls open, fills in fields and presses buttons through the DOM, then answers the
 * recorded requests by hand with respond. Time is faked, so pass has to run after each answer
 * before the result can be checked, and with 1000 ms before the next page appears.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createTestNetwork } from '@pelloq/http/testing';
import { createStackNavigator } from '@pelloq/navigation';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { getConfig } from '../config';
import { KEYS_USER_TOKEN, KEYS_USSER_MENU } from '../constants';
import type { RootRoutes, RootScreenProps } from '../routes';
import type { LoginTarget } from '../session/commands';
import { LoginScreen } from './LoginScreen';

const accepted = { success: true, data: { token: 'T1', palvexCookie: 'P1' } };
const agreementNotice = '请阅读并同意《Vantrelo用户服务协议》、《隐私政策》';

// The storage outlives a single test, so a token saved by one would break the checks for a missing
// token in another.
beforeEach(() => {
  jest.useFakeTimers();
  for (const key of KeyValueStorage.getAllKeys()) KeyValueStorage.removeItem(key);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const Stack = createStackNavigator<RootRoutes>();
const Main = () => '主页';
const Detail = ({ route }: RootScreenProps<'DynamicDetailScreen'>) => `详情 ${route.params?.id}`;

/**
 * Returns the live list of requests: it grows as the screen sends more, so a test can read later
 * entries from the same array. Without a callback the route has no parameters, and the login leads
 * to the main screen.
 */
function open(onLoginSuccess?: () => Promise<LoginTarget>) {
  const { requests, wrapper } = createTestNetwork();
  render(
    <ApplicationContext value={{ config: getConfig() } as ApplicationValue}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name="LoginScreen"
            component={LoginScreen}
            initialParams={onLoginSuccess && { onLoginSuccess }}
          />
          <Stack.Screen name="MainScreen" component={Main} />
          <Stack.Screen name="DynamicDetailScreen" component={Detail} />
        </Stack.Navigator>
      </NavigationContainer>
      <OverlayHost />
    </ApplicationContext>,
    { wrapper },
  );
  return requests;
}

/**
 * Even with 0 ms this lets waiting promises run inside act, so the state set after a response is
 * rendered before the next check.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const type = (placeholder: string, value: string) =>
  fireEvent.change(screen.getByPlaceholderText(placeholder), { target: { value } });
const toast = () => screen.queryByRole('alert')?.textContent;

/**
 * A string name has to match in full, so '登录' doesn't find the button '手机号登录'.
 */
async function press(name: string) {
  fireEvent.click(screen.getByRole('button', { name }));
  await pass();
}

function fillAccount() {
  type('请输入帐号/手机号', ' supplier ');
  type('请输入密码', ' Abc 1');
  fireEvent.click(screen.getByRole('checkbox'));
}

test('signs in by account, once, after all fields are filled in and the terms are accepted', async () => {
  const requests = open();
  // With empty fields the press has no effect, not even the agreement notice, because the fields
  // are checked first.
  await press('登录');
  expect(toast()).toBeUndefined();

  type('请输入帐号/手机号', ' supplier ');
  type('请输入密码', ' Abc 1');
  await press('登录');
  expect(toast()).toBe(agreementNotice);
  expect(requests).toEqual([]);

  fireEvent.click(screen.getByRole('checkbox'));
  // The second press comes while the first request is still unanswered and must not send another.
  // The comparison below also covers the length of the list.
  await press('登录');
  await press('登录');
  expect(requests).toMatchObject([
    {
      url: '/api/hesper/v1/login/mobile/appLogin',
      body: { loginType: 1, loginName: 'supplier', password: '7dedd18575d1f514ab6deaf7d95b9a86', agreementFlag: 2 },
    },
  ]);

  // Leaves behind the menu of an earlier user, which the login has to remove.
  KeyValueStorage.setItem(KEYS_USSER_MENU, '["right of somebody else"]');
  requests[0]?.respond(accepted);
  await pass();
  expect(JSON.parse(KeyValueStorage.getItem(KEYS_USER_TOKEN) ?? '')).toEqual({ accToken: 'T1', palvexToken: 'P1' });
  expect(KeyValueStorage.getItem(KEYS_USSER_MENU)).toBeUndefined();
  await pass(1000);
  screen.getByText('主页');
});

// Success can be told by the flag, by code 200 or by both. Each row refuses the first request in
// one of these forms and accepts the second in the same form.
test.each([
  { refusal: { code: 500, success: false, message: '图形验证码错误' }, sent: { code: 200, success: true } },
  { refusal: { success: false, message: '图形验证码错误' }, sent: { success: true } },
  { refusal: { code: 500, message: '图形验证码错误' }, sent: { code: 200 } },
])('signs in by phone with the latest captcha, after the code response $sent', async ({ refusal, sent }) => {
  const requests = open();
  await press('手机号登录');
  fireEvent.click(screen.getByRole('checkbox'));
  // Both numbers have 11 digits, the length from which the form checks them. They differ only in
  // the second digit, and only this one is rejected.
  type('请输入手机号', '12800000001');
  screen.getByText('请输入正确的手机号码');
  type('请输入手机号', '13800000001');
  expect(screen.queryByText('请输入正确的手机号码')).toBeNull();

  await press('获取验证码');
  expect(toast()).toBe('请先输入图形验证码');
  type('请输入图形验证码', '8888');
  await press('获取验证码');
  requests[0]?.respond(refusal);
  await pass();
  expect(toast()).toBe('图形验证码错误');

  // The refusal has replaced the captcha and emptied its field, so this press asks for an answer
  // instead of sending a request.
  await press('获取验证码');
  expect(toast()).toBe('请先输入图形验证码');
  type('请输入图形验证码', '9999');
  await press('获取验证码');
  // The base address only makes relative URLs parseable. The two keys must differ, since the
  // second request belongs to the new captcha.
  const keys = requests.map(({ url }) => new URL(url, 'http://a').searchParams.get('captchaKey'));
  expect(keys[0]).toMatch(/^MOBILE_LOGIN_CAPTCHA_0\.\d+$/);
  expect(keys[1]).not.toBe(keys[0]);
  requests[1]?.respond(sent);
  await pass();
  screen.getByText('59秒后重新发送');

  type('请输入验证码', '1234');
  await press('登录');
  // The login has to send the key and the answer of the second captcha, not those of the refused
  // one.
  expect(requests[2]?.body).toEqual({
    loginType: 2,
    mobile: '13800000001',
    captchaKey: keys[1],
    verifyCode: '1234',
    captchaCode: '9999',
    agreementFlag: 2,
  });
});

test('keeps the input of both login methods', async () => {
  open();
  fillAccount();
  await press('手机号登录');
  type('请输入手机号', '138');
  await press('账号登录');
  screen.getByDisplayValue('supplier');
  // By default the field's value is trimmed before it is compared, which is why 'supplier' matches
  // above. This normalizer keeps the leading space, which belongs to the password.
  screen.getByDisplayValue(' Abc 1', { normalizer: text => text });
});

// In the last row the reply claims success but has no token. That counts as a failure, and its own
// success text must not be shown.
test.each([
  [{ success: false, desc: '账号或密码错误' }, '账号或密码错误'],
  [{ success: true, data: null }, '登录失败，请稍后重试'],
  [{ success: true, desc: '登录成功', data: { palvexCookie: 'P1' } }, '登录失败，请稍后重试'],
])('shows an error after the response %j', async (reply, message) => {
  const requests = open();
  fillAccount();
  await press('登录');
  requests[0]?.respond(reply);
  await pass();
  expect(toast()).toBe(message);
  expect(KeyValueStorage.getItem(KEYS_USER_TOKEN)).toBeUndefined();

  // A failed login must release the form again, so this press sends a second request.
  await press('登录');
  expect(requests).toHaveLength(2);
});

// Each row gives a name, the callback and the text of the page expected on top. An unusable target
// must not spoil the login itself, so those rows end on the main page.
test.each<[string, () => Promise<LoginTarget>, string]>([
  ['the requested page', async () => ({ nextPage: 'DynamicDetailScreen', nextPageParams: '{"id":7}' }), '详情 7'],
  ['a page without parameters', async () => ({ nextPage: 'DynamicDetailScreen' }), '详情 undefined'],
  ['an unknown page', async () => ({ nextPage: 'NoSuchScreen' }), '主页'],
  ['the login page itself', async () => ({ nextPage: 'LoginScreen' }), '主页'],
  ['unreadable parameters', async () => ({ nextPage: 'DynamicDetailScreen', nextPageParams: '{' }), '主页'],
  ['a failing callback', () => Promise.reject(new Error('x')), '主页'],
])('opens the right page after the login: %s', async (_case, onLoginSuccess, text) => {
  // Silences React Navigation's warning about functions in route parameters. They would be lost in a saved navigation
  // state, but this app saves none.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const requests = open(onLoginSuccess);
  fillAccount();
  await press('登录');
  requests[0]?.respond(accepted);
  await pass(1000);
  screen.getByText(text);
  // The login has been removed from the stack, not just covered by the next page.
  expect(screen.queryByPlaceholderText('请输入密码')).toBeNull();
});
