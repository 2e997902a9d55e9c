/*
 * Checks what WebView, HtmlView and PdfView hand to a page and what they let it do: cookies,
 * addresses, links, downloads, the contract's URL, keyboard space and file inputs. A test sets the
 * platform or environment it depends on, renders a view and then moves the page through the
 * driver. Results come from the page's window, from the props of the native view, or from mocks
 * such as the cookie jars and the list of externally opened URLs. These mocks outlive a single
 * test, so cookies and that list are emptied after each one.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { clearCookies } from '@pelloq/platform/cookies';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { WebView } from '@pelloq/webview';
import { HtmlView } from '@pelloq/webview/html-view';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { DeviceEventEmitter, Platform, StyleSheet, View } from 'react-native';
import { PdfView, type PdfViewReference } from '../packages/module-contract/pdf-viewer/PdfView';
import { getCookieJar } from './mocks/cookies';
import { openedExternally } from './mocks/links';
import { setPermissionAnswer } from './mocks/permissions';
import { createWebViewDriver, getWebView } from './mocks/webView';

const own = 'https://pages.example/a';
const foreign = 'https://other.example/a';
const config = { common: { baseUrl: own }, webHosts: [] };
/**
 * Supplies the configuration in which the platform's own address is the base URL and webHosts adds
 * no further hosts, so that pages.example counts as the platform's own and other.example does not.
 */
const wrapper = (props: object) => <ApplicationContext value={{ config } as unknown as ApplicationValue} {...props} />;

const bar = () => screen.queryByLabelText('加载中');
const failure = () => screen.queryByText('网页加载失败');

beforeEach(() => {
  process.env.EXPO_PUBLIC_PRODUCTION = 'false';
});
afterEach(async () => {
  await act(async () => clearCookies());
  // The list is shared with the mock that fills it, so it is emptied in place.
  openedExternally.length = 0;
  jest.restoreAllMocks();
});

describe.each(['android', 'ios'] as const)('on %s', system => {
  beforeEach(() => void jest.replaceProperty(Platform, 'OS', system));

  test('sends the sign-in only to the platform’s own pages', async () => {
    const signIn = (accToken: string) =>
      act(() => KeyValueStorage.setItem('KEYS_USER_TOKEN', JSON.stringify({ accToken })));
    signIn('secret');
    // The second value contains a semicolon, which would end a cookie early and cut off the x. It
    // must therefore reach the page as %3B, while the braces, quotes and space stay readable.
    const cookies = [
      { name: 'token', value: 'secret' },
      { name: 'insets', value: '{"top":47}; x' },
    ];
    // Copies the cookies into window.name while the page loads, so the tests see what the page
    // could read at that moment and not what was set later.
    const look = { script: 'window.name = document.cookie' };
    const open = async (uri: string) => {
      render(<WebView source={{ uri }} cookies={cookies} sharedCookiesEnabled />, { wrapper });
      // A web view starts loading when it is mounted, so the cookies have to be set before.
      expect(screen.UNSAFE_queryByType('RNCWebView' as never)).toBeNull();
      const pages = createWebViewDriver();
      await pages.open(look);
      return pages;
    };
    const known = async (uri: string) => (await open(uri)).window().name;
    expect(await known(foreign)).toBe('insets={"top":47}%3B x');
    const pages = await open(own);
    expect(pages.window().name).toBe('token=secret; insets={"top":47}%3B x');
    // The phone ends the current page's process, and the app loads the page again.
    await pages.openLink(foreign);
    await pages.killProcess();
    await pages.open(look);
    expect(pages.window().location.href).toBe(foreign);
    // Besides a foreign site, the token must stay away from a subdomain of the platform's host and
    // from the same host without encryption.
    for (const address of [foreign, 'https://below.pages.example', 'http://pages.example']) {
      expect(`${address} ${getCookieJar('pages').getCookieStringSync(address)}`).not.toContain('secret');
    }

    // A newer sign-in replaces the cookie that native requests share with web pages.
    signIn('newer');
    // The array is changed in place, and open passes this same array to the next view. The cookie
    // and the stored sign-in thus carry the same new value.
    cookies[0].value = 'newer';
    expect(await known(own)).toContain('token=newer');
    await act(async () => clearCookies());
    // Web pages and native requests have separate jars, so clearing has to empty both.
    for (const whose of ['pages', 'requests'] as const) {
      expect(getCookieJar(whose).getCookieStringSync(own)).toBe('');
    }
  });

  test('doesn’t reload a page when the window is resized', async () => {
    const page = (top: string) => <WebView source={{ uri: own }} cookies={[{ name: 'insets', value: top }]} />;
    render(page('47'));
    const pages = createWebViewDriver();
    await pages.open();
    const before = getWebView().props.newSource;
    screen.rerender(page('0'));
    await pages.pushState('/b');
    // Neither the changed cookie nor the pushed URL may alter the source of the native view,
    // because a different source would load the page again and lose its state. The new inset still
    // has to reach the page through its cookie.
    expect(getWebView().props.newSource).toEqual(before);
    expect(pages.window().document.cookie).toBe('insets=0');
  });

  test('opens URLs that contain letters of any language', async () => {
    render(<WebView source={{ uri: 'https://pages.example/招标 1%2B1?a=\ud83d#/详情' }} />);
    const pages = createWebViewDriver();
    await pages.open();
    const { pathname, search, hash } = pages.window().location;
    // Decoding shows that each part was encoded exactly once: %2B comes back as +, while a second
    // encoding would have left %2B in the path. The lone half of a surrogate pair, which can't be
    // encoded, becomes the replacement character.
    expect([pathname, search, hash].map(decodeURIComponent)).toEqual(['/招标 1+1', '?a=\ufffd', '#/详情']);
  });

  test('opens links and frames in the view, and unsupported URL schemes in other apps', async () => {
    const senders: string[] = [];
    render(<WebView source={{ uri: own }} onMessage={({ nativeEvent }) => senders.push(nativeEvent.url)} />);
    const pages = createWebViewDriver();
    await pages.open();
    await pages.postFromFrame(foreign, '{}');
    expect(senders).toEqual([foreign]);
    for (const url of [foreign, 'about:blank', 'data:text/html,a', 'blob:https://pages.example/1']) {
      // True means that the view loads the URL itself. Pairing the result with its URL makes a
      // failed comparison name the URL.
      expect([url, await pages.openLink(url, { inFrame: true })]).toEqual([url, true]);
    }
    await pages.openLinkInNewWindow(foreign);
    expect(pages.window().location.href).toBe(foreign);
    expect(openedExternally).toEqual([]);
    for (const url of ['tel:4008888888', 'weixin://']) expect(await pages.openLink(url)).toBe(false);
    expect(openedExternally).toEqual(['tel:4008888888', 'weixin://']);
  });

  test('sizes an HTML text by its content and opens its links outside the view', async () => {
    render(<HtmlView html="<p>公告</p>" />, { wrapper });
    const pages = createWebViewDriver();
    await pages.open({ height: 640 });
    expect(pages.window().document.body.textContent).toBe('公告');
    expect(getWebView().props.style).toContainEqual({ height: 640 });
    // Both links are kept out of the view, but the file URL must not be handed to another app
    // either: the list below contains own and foreign only.
    expect(await pages.openLink('file:///data')).toBe(false);
    expect(await pages.openLink(own)).toBe(false);
    await pages.openLinkInNewWindow(foreign);
    expect(openedExternally).toEqual([own, foreign]);
    const ended = getWebView();
    await pages.killProcess();
    expect(getWebView()).not.toBe(ended);
    // The first end brought a new view; the second in a row has to end in the error message.
    await pages.killProcess();
    expect(failure()).toBeTruthy();
  });
});

test('reports a file that iOS can’t display to the app and keeps the page', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const fetched: string[] = [];
  render(<WebView source={{ uri: own }} onDownload={address => fetched.push(address)} />);
  const pages = createWebViewDriver();
  await pages.open();
  await pages.download(`${own}.zip`);
  expect(fetched).toEqual([`${own}.zip`]);
  // The page that started the download stays, so no load is pending and the bar must not remain.
  expect(bar()).toBeNull();
});

test('plays videos inline on iOS and scrolls with normal deceleration', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  render(<WebView source={{ uri: own }} />);
  expect(getWebView().props).toMatchObject({ allowsInlineMediaPlayback: true, decelerationRate: 0.998 });
});

/**
 * The apostrophe would end a single-quoted string if the URL were put into a script without
 * escaping.
 */
const documentUrl = "https://files.example/a'b.pdf";

// The first entry of documentUrls is what window._pdf holds while the page loads, and a second one
// is what arrives by message. iOS has the URL from the start; Android sends it only once the page
// has reported 'userAgent', and 'LoadSuccess' brings nothing.
test.each([
  { system: 'ios', reported: 'userAgent', documentUrls: [documentUrl] },
  { system: 'android', reported: 'userAgent', documentUrls: [undefined, documentUrl] },
  { system: 'android', reported: 'LoadSuccess', documentUrls: [undefined] },
] as const)("sends $documentUrls to the contract page on $system that reports '$reported' while loading", async row => {
  jest.replaceProperty(Platform, 'OS', row.system);
  const view = createRef<PdfViewReference>();
  const config = { common: {}, webHosts: [], pdfViewerUrl: own };
  render(
    <ApplicationContext value={{ config } as unknown as ApplicationValue}>
      <PdfView ref={view} pdfUrl={documentUrl} />
    </ApplicationContext>,
  );
  const pages = createWebViewDriver();
  // Records _pdf first and installs _onMessage before it reports to the app, so that an answer
  // finds its receiver. Messages arrive as URI-encoded JSON with the URL in data.
  const script = `window.documentUrls = [window._pdf];
    window._onMessage = text => documentUrls.push(JSON.parse(decodeURIComponent(text)).data);
    ReactNativeWebView.postMessage('{"type":"${row.reported}"}')`;
  await pages.open({ script });
  expect(pages.window()).toMatchObject({ documentUrls: row.documentUrls });
  // Links in the document can open any website, which must not receive the contract.
  await pages.openLink(foreign, { script });
  // On the foreign page _pdf must not exist at all: reading it gives undefined even if the
  // property was defined, hence the separate check with in.
  expect([pages.window(), '_pdf' in pages.window()]).toMatchObject([{ documentUrls: [undefined] }, false]);
});

test('shows Android’s download message in Chinese', async () => {
  render(<WebView source={{ uri: own }} />);
  expect(await createWebViewDriver().download(`${own}.zip`)).toMatch('正在下载');
  expect(getWebView().props.lackPermissionToDownloadMessage).toMatch('权限');
});

test.each([
  { system: 'android', isProduction: true, outside: ['http://pages.example'] },
  { system: 'android', isProduction: false, outside: [] },
  { system: 'ios', isProduction: true, outside: [] },
] as const)('opens unencrypted pages in the app or outside it on $system, production: $isProduction', async row => {
  jest.replaceProperty(Platform, 'OS', row.system);
  process.env.EXPO_PUBLIC_PRODUCTION = String(row.isProduction);
  render(<WebView source={{ uri: own }} />);
  const pages = createWebViewDriver();
  await pages.open();
  await pages.openLink('http://pages.example');
  expect(openedExternally).toEqual(row.outside);
  render(<HtmlView html="" />, { wrapper });
  // The directive has to be in the HTML exactly where unencrypted pages leave the app, which is
  // the first row only.
  expect(getWebView().props.newSource.html.includes('upgrade-insecure-requests')).toBe(row.outside.length > 0);
});

test('adds space for Android’s keyboard, unless the web view resizes the page by itself', async () => {
  // The view is 754 high and starts 90 below the top of the screen, so it ends at 844. A keyboard
  // whose top is at 500 covers 844 - 500 = 344 of it.
  jest.spyOn(View.prototype as View, 'measure').mockImplementation(callback => callback(0, 0, 390, 754, 0, 90));
  const room = () => StyleSheet.flatten([screen.toJSON()].flat()[0]?.props.style).paddingBottom;
  render(<WebView source={{ uri: own }} />);
  const pages = createWebViewDriver();
  const show = (page: object, seen: object) =>
    pages.run(`Object.assign(window, ${JSON.stringify(page)}); Object.assign(visualViewport, ${JSON.stringify(seen)});
      visualViewport.dispatchEvent(new Event('resize'))`);
  await pages.open({ script: 'window.visualViewport = new EventTarget()' });
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 344 } }));
  // A page that is wider than the phone, first zoomed out and then at its original size.
  const wide = { innerWidth: 780, innerHeight: 820 };
  await show(wide, { width: 780, height: 820, scale: 0.5 });
  await show(wide, { width: 390, height: 410, scale: 1 });
  // Width and height of the visible part have both halved, 780 to 390 and 820 to 410. That is zoom
  // and not the keyboard, so the space of 344 has to stay.
  expect(room()).toBe(344);
  // Here the width is unchanged and only the height shrinks, from 754 to 410. These 344 are the
  // keyboard's height, so the page has already made room and more space would count it twice.
  await show({ innerWidth: 390, innerHeight: 754 }, { width: 390, height: 410, scale: 1 });
  expect(room()).toBe(0);
});

test.each([
  { answer: 'granted', offered: [['camera'], ['camera', 'files'], ['camera', 'files']] },
  { answer: 'blocked', offered: [['files'], ['files'], ['files']] },
] as const)('offers the camera for photo inputs on Android according to its permission: $answer', async row => {
  setPermissionAnswer('camera', row.answer);
  render(<WebView source={{ uri: own }} />);
  const pages = createWebViewDriver();
  // With the permission, a photo input with capture offers the camera alone, while a plain image
  // input and a video input offer files too. Without it, files must remain even for capture, or
  // the user could choose nothing.
  const fields = ['accept="image/*" capture', 'accept=".jpg"', 'accept="video/*" capture'];
  await pages.open({ html: fields.map((kind, place) => `<input type="file" ${kind} id="at${place}">`).join('') });
  const offered = [];
  for (const place of fields.keys()) offered.push(await pages.pressFileInput(`#at${place}`));
  expect(offered).toEqual(row.offered);
});
