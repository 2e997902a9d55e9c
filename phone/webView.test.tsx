/*
 * Renders the web view, the HTML view and the document viewer, and plays the native side by firing
 * its events. Injected code is really run, against small objects in place of a page's window. What
 * leaves the app is collected in `openedOutside`, which the tests empty with `splice(0)` after
 * reading, so that nothing carries over to the next check.
 */
import { open } from '@pelloq/file-viewer';
import { clearCookies } from '@pelloq/platform/cookies';
import { cacheDirectory, writeBase64, writeText } from '@pelloq/platform/files';
import { WebView, type WebViewHandle } from '@pelloq/platform/webview';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { HtmlView } from '@pelloq/webview/html-view';
import { act, fireEvent, render, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform } from 'react-native';
import { Commands } from 'react-native-webview/lib/RNCWebViewNativeComponent';
import { openedOutside } from './stand-ins/links';
import { cookies, ownRequests, visit } from './stand-ins/webPages';

/**
 * Found anew at each call, since the native view can be replaced; it throws if there is more than
 * one.
 */
const page = () => screen.UNSAFE_getByType('RNCWebView' as never);

test('links lead to pages in the view, and a telephone number is dialled, though Android tells no app who can', async () => {
  render(<WebView source={{ uri: 'https://pages.example' }} />);
  for (const url of ['https://pages.example/2', 'http://pages.example', 'about:blank', 'tel:4008888888']) {
    const request = { url, lockIdentifier: 1 };
    await act(async () => void fireEvent(page(), 'shouldStartLoadWithRequest', { nativeEvent: request }));
  }
  // The first three addresses stay in the view, the plain http one included.
  expect(openedOutside.splice(0)).toEqual(['tel:4008888888']);
});

test('a page that the phone has ended is loaded anew', () => {
  render(<WebView source={{ uri: 'https://pages.example' }} />);
  const ended = page();
  fireEvent(ended, 'renderProcessGone', { nativeEvent: { didCrash: false } });
  // Another instance means that the view was mounted again; an update in place would have kept the
  // old one.
  expect(page()).not.toBe(ended);
});

test.each(['android', 'ios'] as const)('on %s a page knows the sign-in, and no other site does', system => {
  jest.replaceProperty(Platform, 'OS', system);
  const globals = { token: 'abc' };
  render(
    <WebView
      source={{ uri: 'https://pages.example/a' }}
      cookies={[
        { name: 'token', value: 'a;b' },
        { name: 'user', value: '7' },
      ]}
      {...{ globals }}
    />,
  );
  const view = page().props as Parameters<typeof visit>[1] & { source: object };
  // The semicolon is encoded because it would end the value within the header.
  expect(view.source).toEqual({ uri: 'https://pages.example/a', headers: { Cookie: 'token=a%3Bb; user=7' } });
  // `visit` runs the injected script and returns what it set on the window. The same script runs
  // at the other address below, so it has to compare origins itself.
  expect(visit('https://pages.example/a', view)).toEqual(globals);
  expect(visit('https://other.example', view)).toEqual({});
  expect(Object.fromEntries(cookies)).toEqual({
    'https://pages.example': ['token=a%3Bb; path=/', 'user=7; path=/'],
    'https://other.example': [],
  });

  cookies.set(ownRequests, ['session=1']);
  clearCookies();
  expect(cookies.size).toBe(0);
});

test('the app speaks to a page, and hears it', () => {
  const view = createRef<WebViewHandle>();
  const heard = jest.fn();
  const shown = { url: 'https://pages.example', title: '采购', canGoBack: false };
  render(
    <WebView
      ref={view}
      source={{ uri: 'https://pages.example' }}
      onLoadProgress={progress => heard('progress', progress)}
      onLoadEnd={page => heard('loaded', page)}
      onPageChange={page => heard('page', page)}
      onMessage={(text, page) => heard('message', text, page)}
      onError={({ description }) => heard('error', description)}
    />,
  );
  // Carries `persist` and `isDefaultPrevented` as React's own events do, beside the native data.
  const tell = (event: string, nativeEvent: object) =>
    fireEvent(page(), event, { nativeEvent, persist() {}, isDefaultPrevented: () => false });
  tell('loadingProgress', { ...shown, progress: 0.5 });
  tell('loadingFinish', { ...shown, loading: false });
  tell('message', { ...shown, data: 'sign-out' });
  tell('loadingError', { ...shown, description: 'offline' });
  // The calls are compared in order. Extras such as `loading` and `data` must not reach the page
  // that handlers get, and a failed load is reported as an error first and then as ended.
  expect(heard.mock.calls).toEqual([
    ['progress', 0.5],
    ['loaded', shown],
    ['page', shown],
    ['message', 'sign-out', shown],
    ['error', 'offline'],
    ['loaded', shown],
  ]);

  const window = { add: jest.fn(), dispatchEvent: jest.fn() };
  jest.spyOn(Commands, 'injectJavaScript').mockImplementation((_, code) => {
    // `Array` takes the place of `MessageEvent`: `new Array('message', { data })` gives a plain
    // list of its arguments, which can be compared below.
    new Function('window', 'MessageEvent', code)(window, Array);
  });
  // The apostrophe and the line break would break the injected code if they were put into it
  // unescaped.
  view.current?.call('add', "it's", '招标\n');
  expect(window.add).toHaveBeenCalledWith("it's", '招标\n');
  view.current?.postMessage('done');
  expect(window.dispatchEvent).toHaveBeenCalledWith(['message', { data: 'done' }]);
});

test('a text from the platform is as high as its content, and its links open outside of it', async () => {
  render(<HtmlView html="<p>公告</p>" />);
  expect(page().props.source.html).toContain('<p>公告</p>');
  // The page reports its height as text, and the style has to hold it as a number.
  fireEvent(page(), 'message', { nativeEvent: { data: '640' }, persist() {} });
  expect(page().props.style).toContainEqual({ height: 640 });
  // Only the web address goes outside: the blank page is the view's own, and a file address is not
  // handed on.
  for (const url of ['about:blank', 'https://pages.example', 'file:///data']) {
    await act(async () => void fireEvent(page(), 'shouldStartLoadWithRequest', { nativeEvent: { url } }));
  }
  expect(openedOutside.splice(0)).toEqual(['https://pages.example']);
});

test('an iPhone shows a document in the app, from where it can be shared, and shares what it can not show', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const folder = `${cacheDirectory()}/documents`;
  // Only the name is encoded, as the viewer is expected to do with the plain path it gets.
  const address = (name: string) => `${folder}/${encodeURIComponent(name)}`;
  await writeText(`${folder}/报价 1.xlsx`, '');
  await writeText(`${folder}/清单.txt`, '水泥 <42.5>');
  // Written as bytes rather than text: unlike `清单.txt`, it is expected to be shown by its address
  // and not as HTML.
  await writeBase64(`${folder}/older.txt`, 'y67E4A==');
  await writeText(`${folder}/drawing.dwg`, '');
  render(<OverlayHost />);
  const show = (name: string) => act(() => open({ path: `${folder}/${name}` }));

  await show('报价 1.xlsx');
  screen.getByText('报价 1.xlsx');
  expect(page().props.source).toEqual({ uri: address('报价 1.xlsx') });
  // The document itself and the address of its second sheet stay in the view, while a web link
  // leaves it.
  for (const url of [address('报价 1.xlsx'), 'x-apple-ql-id://sheet-2', 'https://pages.example']) {
    await act(async () => void fireEvent(page(), 'shouldStartLoadWithRequest', { nativeEvent: { url } }));
  }
  expect(openedOutside.splice(0)).toEqual(['https://pages.example']);
  await act(async () => void fireEvent.press(screen.getByText('分享')));
  expect(openedOutside.splice(0)).toEqual([address('报价 1.xlsx')]);
  fireEvent.press(screen.getByLabelText('关闭'));
  // The viewer goes away with a delay; opening the next document earlier could leave the old one
  // to be found.
  await waitForElementToBeRemoved(() => screen.queryByText('报价 1.xlsx'));

  await show('清单.txt');
  // Without the escape, "<42.5>" would be read as markup.
  expect(page().props.source.html).toContain('水泥 &lt;42.5>');
  fireEvent.press(screen.getByLabelText('关闭'));
  await waitForElementToBeRemoved(() => screen.queryByText('清单.txt'));
  await show('older.txt');
  expect(page().props.source).toEqual({ uri: address('older.txt') });

  // Nothing is pressed here: a kind that can't be shown goes straight to sharing.
  await show('drawing.dwg');
  expect(openedOutside.splice(0)).toEqual([address('drawing.dwg')]);
});
