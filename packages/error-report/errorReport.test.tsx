/*
 * Follows errors from a failing screen or a window event to the error page and the report that is
 * sent. `fetch` is replaced by `upload`, and `reported` parses the bodies it was called with. The
 * tests control the screen through the shared variable `failure`, which is read at each render, so
 * clearing it lets the next attempt succeed.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ErrorReportContainer } from './container';

const dsn = 'https://key@reports.example/7';
const notice = '界面出错啦，请退出重新进入';

const upload = jest.fn<Promise<object>, [string, { body: string }]>(async () => ({}));
const reported = () => upload.mock.calls.map(([, { body }]) => JSON.parse(body));
const { error: consoleError } = console;

/**
 * Undefined lets the screen render. A string is thrown as the message of an `Error`, and other
 * values are thrown as they are.
 */
let failure: unknown;

function Screen() {
  if (failure !== undefined) throw typeof failure === 'string' ? new Error(failure) : failure;
  return <Text>首页</Text>;
}

beforeEach(() => {
  failure = undefined;
  Object.assign(globalThis, { fetch: upload });
  upload.mockClear();
  // Has to be silenced before rendering, because the boundary keeps the `console.error` it finds
  // on mount and forwards to it when there is no `dsn`.
  console.error = () => {};
});
afterEach(() => {
  console.error = consoleError;
});

const renderApp = (initParams: object = {}) =>
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <ErrorReportContainer initParams={{ dsn, release: 'app@1', ignoreErrors: ['网络错误'], ...initParams }}>
        <Screen />
      </ErrorReportContainer>
    </SafeAreaInsetsContext>,
  );

/**
 * `fireEvent` applies the resulting state updates before it returns, so tests can query the screen
 * right afterwards.
 */
const throwOutside = (message: string) => fireEvent(window, new ErrorEvent('error', { error: new Error(message) }));

test('covers and reports a render error, and renders the screen again when the user goes back', async () => {
  failure = '坏了';
  renderApp();
  await screen.findByText(notice);
  expect(upload.mock.calls[0][0]).toMatch(/^https:\/\/reports\.example\/api\/7\/store\/\?.*sentry_key=key$/);
  expect(reported()).toMatchObject([
    {
      release: 'app@1',
      dist: '1',
      exception: { values: [{ value: '坏了' }] },
      extra: { componentStack: expect.stringContaining('Screen') },
    },
  ]);

  // The screen still fails at this point, so going back mounts it again and the error page
  // returns. It goes away only after `failure` is cleared.
  fireEvent.click(screen.getByRole('button', { name: '返回' }));
  await screen.findByText(notice);
  failure = undefined;
  window.phone?.back();
  await screen.findByText('首页');
  expect(screen.queryByText(notice)).toBeNull();
});

test('handles thrown objects whose properties throw when they are read', async () => {
  const unreadable = {
    get message() {
      throw unreadable;
    },
    toString() {
      throw unreadable;
    },
  };
  // Covers a plain object and a real `Error`. Copying the descriptors moves the getters over
  // without running them; reading `message` here would already throw.
  for (const thrown of [
    unreadable,
    Object.defineProperties(new Error(), Object.getOwnPropertyDescriptors(unreadable)),
  ]) {
    failure = thrown;
    const { unmount } = renderApp();
    await screen.findByText(notice);
    failure = undefined;
    fireEvent.click(screen.getByRole('button', { name: '返回' }));
    screen.getByText('首页');
    unmount();
  }
  // One report for each value: an error that can't be read is still sent, with a substitute
  // message.
  expect(upload).toHaveBeenCalledTimes(2);
});

test('covers the app after the first error outside of rendering, and only reports later ones', async () => {
  renderApp();
  await screen.findByText('首页');
  throwOutside('第一');
  screen.getByText(notice);
  // The screen is still mounted below the page, since its own rendering didn't fail.
  screen.getByText('首页');
  fireEvent.click(screen.getByRole('button', { name: '返回' }));
  // Closing the page sets `visible` to false, so this error is reported without covering the app.
  // The next one matches `ignoreErrors` and isn't reported either.
  throwOutside('第二');
  throwOutside('网络错误');
  expect(screen.queryByText(notice)).toBeNull();
  expect(reported().map(({ exception }) => exception.values[0].value)).toEqual(['第一', '第二']);
});

test('reports without covering the app in debug mode', async () => {
  renderApp({ debug: true });
  await screen.findByText('首页');
  throwOutside('第一');
  expect(screen.queryByText(notice)).toBeNull();
  expect(upload).toHaveBeenCalledTimes(1);
});

test('covers the app even if no report URL is configured', async () => {
  failure = '坏了';
  // The helper spreads its argument last, so this undefined replaces the default `dsn`. No report
  // URL can be built, and `reportError` returns before it calls `fetch`.
  renderApp({ dsn: undefined });
  await screen.findByText(notice);
  failure = undefined;
  fireEvent.click(screen.getByRole('button', { name: '返回' }));
  screen.getByText('首页');
  expect(upload).not.toHaveBeenCalled();
});
