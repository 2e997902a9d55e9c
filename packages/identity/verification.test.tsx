/*
 * Drives the verification screens through a real stack navigator while the test controls both the
 * network and the clock. A test starts a verification with `open`, answers its requests one by one
 * with `answer`, and then checks which results the promises delivered and which screen is left.
 * `network` and `results` are replaced before each test. Order matters: a request must have been
 * made before it can be answered, and timers in the screens need `pass` to move on.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createTestNetwork } from '@pelloq/http/testing';
import { createStackNavigator } from '@pelloq/navigation';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type AuthResult, type AuthRoutes, generateAuthRouter, startAuth, startWill } from '.';

const Stack = createStackNavigator<AuthRoutes & { Contract: undefined }>();
const container = createNavigationContainerRef<AuthRoutes & { Contract: undefined }>();
/**
 * The app name has no entry in `origins`, so `useAuthFrom` falls back to `appBundleId`. The cast
 * is needed because just a part of the application value is given.
 */
const application = {
  appName: 'merridan',
  userInfo: { userId: '100201', mobile: '13800000001' },
  config: { common: { agwUrl: '' }, tencenthuiyan: { appid: 'APP1', appBundleId: 'merridan' } },
} as unknown as ApplicationValue;

let network: ReturnType<typeof createTestNetwork>;
/**
 * Results in the order in which the verifications ended. An open verification has no entry, so an
 * empty array means that nothing has been reported yet.
 */
let results: AuthResult[];

/**
 * The asynchronous variant also lets promise callbacks run between timers, and `act` applies the
 * resulting React updates before the test continues.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  // Must come before `render`, so that timers started by the screens use the fake clock.
  jest.useFakeTimers();
  // React Navigation warns about functions in route parameters, because a saved navigation state would lose them. This
  // app doesn't save its state.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  network = createTestNetwork();
  results = [];
  render(
    <network.wrapper>
      <ApplicationContext value={application}>
        <NavigationContainer ref={container}>
          <Stack.Navigator>
            <Stack.Screen name="Contract" component={() => null} />
            {generateAuthRouter(Stack as never)}
          </Stack.Navigator>
        </NavigationContainer>
        <OverlayHost />
      </ApplicationContext>
    </network.wrapper>,
  );
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

async function open(start: typeof startAuth) {
  await act(async () => {
    // The promise isn't awaited, because it stays pending until the verification ends. Waiting for
    // it here would block the test before it could answer a request.
    start(container as never).then(result => {
      results.push(result);
      container.navigate('Contract');
    });
  });
  await pass(100);
}

async function answer(path: string, data: unknown, success = true, message = '') {
  // Takes the newest matching request, so older unanswered ones stay pending. This lets a test
  // answer the last of several polls.
  const request = network.requests.findLast(({ url }) => url.includes(path));
  if (!request) throw new Error(`No request to ${path}`);
  await act(async () => request.respond({ success, message, data }));
  await pass(0);
  return request;
}

async function press(text: string) {
  // Uses the last match, since a screen lower in the stack can contain the same text.
  fireEvent.click(screen.getAllByText(text).slice(-1)[0]);
  await pass(600);
}

const countRequests = (path: string) => network.requests.filter(({ url }) => url.includes(path)).length;

/**
 * Expects the choice screen to be open and stops once the order and the ticket have been
 * delivered. The order number contains a space and a slash, so that a test can check how it's
 * encoded in the URL of the result request.
 */
async function checkFace() {
  await press('人脸认证');
  fireEvent.click(screen.getByRole('checkbox'));
  await press('开始认证');
  await answer('getWBFaceId', { orderNo: 'order 1/2', faceId: 'f1' });
  await answer('getWBNonceTicket', 'ticket');
}

test('confirms a signature with the code sent to the phone number on record', async () => {
  await open(startWill);
  // A card type other than 0 rules out the face check, so its button must be missing.
  await answer('currentUserIdentifyInfo', { idCardType: 1, bankPhone: '13900000009' });
  expect(screen.queryByText('人脸认证')).toBeNull();
  await press('手机认证');
  // The phone step requests the identity data itself. Without `idMobile`, it falls back to
  // `bankPhone`.
  await answer('currentUserIdentifyInfo', { bankPhone: '13900000009' });
  await press('获取验证码');
  await answer('sendSmsVerifyCode', true);
  expect(screen.getByText('验证码已发送到13900000009')).toBeTruthy();

  const enter = (value: string) => fireEvent.change(screen.getByLabelText('验证码'), { target: { value } });
  enter('123');
  // Three of four digits must not trigger a verification. The fourth one does so without a button
  // press.
  expect(countRequests('verifySmsCode')).toBe(0);
  enter('1235');
  await pass(0);
  await answer('verifySmsCode', null, false, '短信验证码错误');
  expect(screen.getByRole('alert').textContent).toBe('短信验证码错误');
  enter('1234');
  await pass(0);
  // `startWill` passes no `extraData`, and `toEqual` ignores undefined properties, so `code` is
  // the one field expected here.
  expect((await answer('verifySmsCode', true)).body).toEqual({ code: '1234' });
  expect(results).toEqual([{ cancel: false, authType: 'will', authMethod: 'phone', success: true, data: '1234' }]);
  expect(container.getCurrentRoute()?.name).toBe('Contract');
});

test('confirms a signature by face as soon as the service returns a result', async () => {
  await open(startWill);
  await answer('currentUserIdentifyInfo', { idCardType: 0 });
  await checkFace();
  await pass(2000);
  // The request itself succeeds, but its data says that the check hasn't passed yet. That isn't a
  // final failure, so the screen keeps polling.
  await answer('getWBFaceResult/order%201%2F2', { success: false });
  expect(screen.getByText('认证结果查询中...')).toBeTruthy();
  await pass(2000);
  await answer('getWBFaceResult', { success: true });
  expect(screen.getByText('认证成功')).toBeTruthy();
  expect(results).toEqual([]);
  // The success is displayed for one second before it's reported, which is why `results` is still
  // empty above.
  await pass(1000);
  expect(results).toEqual([{ cancel: false, authType: 'will', authMethod: 'face', success: true, data: 'order 1/2' }]);
  expect(container.getCurrentRoute()?.name).toBe('Contract');
});

test('fails a face check after six responses without a result', async () => {
  await open(startWill);
  await answer('currentUserIdentifyInfo', { idCardType: 0 });
  await checkFace();
  for (let request = 1; request <= 6; request++) {
    // Checked before each response, which proves that the sixth one causes the failure and not an
    // earlier one.
    expect(screen.queryByText('认证失败')).toBeNull();
    await pass(2000);
    await answer('getWBFaceResult', {});
  }
  expect(screen.getByText('认证失败')).toBeTruthy();
  // Enough time for ten more polls, so an unchanged count shows that polling has stopped.
  await pass(20_000);
  expect(countRequests('getWBFaceResult')).toBe(6);
  // Going back from a failure returns to the face screen and reports nothing, so the verification
  // stays open.
  act(() => container.goBack());
  expect(container.getCurrentRoute()?.name).toBe('AuthFaceScreen');
  expect(results).toEqual([]);
});

test('polls without waiting for slow responses and still accepts a late success', async () => {
  await open(startWill);
  await answer('currentUserIdentifyInfo', { idCardType: 0 });
  await checkFace();
  // No poll is answered here, so the limit of six responses doesn't apply. The failure appears
  // after 22 seconds instead, which at one request per 2 seconds gives the 11 requests counted
  // below.
  await pass(21_000);
  expect(screen.getByText('认证结果查询中...')).toBeTruthy();
  await pass(1000);
  expect(screen.getByText('认证失败')).toBeTruthy();
  await pass(20_000);
  expect(countRequests('getWBFaceResult')).toBe(11);
  await answer('getWBFaceResult', { success: true });
  expect(screen.getByText('认证成功')).toBeTruthy();
});

test.each([
  ['the back button', () => fireEvent.click(screen.getAllByLabelText('返回').slice(-1)[0])],
  ['the back key', () => act(() => container.goBack())],
])('cancels with %s and returns to the calling screen', async (_, leave) => {
  await open(startAuth);
  leave();
  await pass(0);
  expect(results).toEqual([{ cancel: true }]);
  expect(container.getCurrentRoute()?.name).toBe('Contract');
});

test('completes a newer verification when a cancelled one succeeds late', async () => {
  await open(startAuth);
  // Has to be read while the first verification is open, because its callback is out of reach
  // through the container afterwards.
  const first = container.getCurrentRoute()?.params as AuthRoutes['AuthenticationScreen'] | undefined;
  act(() => container.goBack());
  await pass(0);
  await open(startAuth);
  // Cancelling has ended the first verification but not marked it as successful. Its callback
  // therefore can't change its own result, but still finds the second verification in the
  // navigation state and completes it.
  await act(async () => first?.authCallback?.('realName', 'phone', true, ''));
  expect(results).toEqual([
    { cancel: true },
    { cancel: false, authType: 'realName', authMethod: 'phone', success: true, data: '' },
  ]);
  expect(container.getCurrentRoute()?.name).toBe('Contract');
});

test('keeps a newer verification open when an older success is reported twice', async () => {
  await open(startAuth);
  const first = container.getCurrentRoute()?.params as AuthRoutes['AuthenticationScreen'] | undefined;
  const report = () => act(async () => first?.authCallback?.('realName', 'face', true, 'order 1'));
  await report();
  await open(startAuth);
  // The repeated report must stop before the search for other open verifications. Otherwise it
  // would complete the second one with the first one's order, and `results` would have two
  // entries.
  await report();
  expect(results).toHaveLength(1);
  expect(container.getCurrentRoute()?.name).toBe('AuthenticationScreen');
});
