import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { clearCookies } from '@pelloq/platform/cookies';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { WebView } from '@pelloq/webview';
import { HtmlView } from '@pelloq/webview/html-view';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { DeviceEventEmitter, Platform, StyleSheet, View } from 'react-native';
import { PdfView, type PdfViewReference } from '../packages/module-contract/pdf-viewer/PdfView';
import { cookiesOf } from './stand-ins/cookies';
import { openedOutside } from './stand-ins/links';
import { answerRequests } from './stand-ins/rights';
import { drawnPage, playPages } from './stand-ins/webPages';

const own = 'https://pages.example/a';
const foreign = 'https://other.example/a';
const config = { common: { baseUrl: own }, webHosts: [] };
const wrapper = (props: object) => <ApplicationContext value={{ config } as unknown as ApplicationValue} {...props} />;

const bar = () => screen.queryByLabelText('加载中');
const failure = () => screen.queryByText('网页加载失败');

beforeEach(() => {
  process.env.EXPO_PUBLIC_PRODUCTION = 'false';
});
afterEach(async () => {
  await act(async () => clearCookies());
  openedOutside.length = 0;
  jest.restoreAllMocks();
});

describe.each(['android', 'ios'] as const)('on %s', system => {
  beforeEach(() => void jest.replaceProperty(Platform, 'OS', system));

  test('the first page of the platform knows who is signed in, and no foreign page learns it', async () => {
    const signIn = (accToken: string) =>
      act(() => KeyValueStorage.setItem('KEYS_USER_TOKEN', JSON.stringify({ accToken })));
    signIn('secret');
    const cookies = [
      { name: 'token', value: 'secret' },
      { name: 'insets', value: '{"top":47}; x' },
    ];
    const look = { script: 'window.name = document.cookie' };
    const open = async (uri: string) => {
      render(<WebView source={{ uri }} cookies={cookies} sharedCookiesEnabled />, { wrapper });
      // A view asks for its page as soon as it is there.
      expect(screen.UNSAFE_queryByType('RNCWebView' as never)).toBeNull();
      const pages = playPages();
      await pages.open(look);
      return pages;
    };
    const known = async (uri: string) => (await open(uri)).window().name;
    expect(await known(foreign)).toBe('insets={"top":47}%3B x');
    const pages = await open(own);
    expect(pages.window().name).toBe('token=secret; insets={"top":47}%3B x');
    // The phone ends the page that the user has come to, which is then opened anew.
    await pages.follow(foreign);
    await pages.end();
    await pages.open(look);
    expect(pages.window().location.href).toBe(foreign);
    for (const address of [foreign, 'https://below.pages.example', 'http://pages.example']) {
      expect(`${address} ${cookiesOf('pages').getCookieStringSync(address)}`).not.toContain('secret');
    }

    // A newer sign-in takes the place of the one that requests share with pages.
    signIn('newer');
    cookies[0].value = 'newer';
    expect(await known(own)).toContain('token=newer');
    await act(async () => clearCookies());
    for (const whose of ['pages', 'requests'] as const) {
      expect(cookiesOf(whose).getCookieStringSync(own)).toBe('');
    }
  });

  test('a page stays where it is when the window changes its size', async () => {
    const page = (top: string) => <WebView source={{ uri: own }} cookies={[{ name: 'insets', value: top }]} />;
    render(page('47'));
    const pages = playPages();
    await pages.open();
    const before = drawnPage().props.newSource;
    screen.rerender(page('0'));
    await pages.push('/b');
    expect(drawnPage().props.newSource).toEqual(before);
    expect(pages.window().document.cookie).toBe('insets=0');
  });

  test('an address with letters of any language opens its page', async () => {
    render(<WebView source={{ uri: 'https://pages.example/招标 1%2B1?a=\ud83d#/详情' }} />);
    const pages = playPages();
    await pages.open();
    const { pathname, search, hash } = pages.window().location;
    expect([pathname, search, hash].map(decodeURIComponent)).toEqual(['/招标 1+1', '?a=\ufffd', '#/详情']);
  });

  test('links and frames stay in the view, and what only another app opens leaves it', async () => {
    const senders: string[] = [];
    render(<WebView source={{ uri: own }} onMessage={({ nativeEvent }) => senders.push(nativeEvent.url)} />);
    const pages = playPages();
    await pages.open();
    await pages.postFromFrame(foreign, '{}');
    expect(senders).toEqual([foreign]);
    for (const url of [foreign, 'about:blank', 'data:text/html,a', 'blob:https://pages.example/1']) {
      expect([url, await pages.follow(url, { inFrame: true })]).toEqual([url, true]);
    }
    await pages.followToWindow(foreign);
    expect(pages.window().location.href).toBe(foreign);
    expect(openedOutside).toEqual([]);
    for (const url of ['tel:4008888888', 'weixin://']) expect(await pages.follow(url)).toBe(false);
    expect(openedOutside).toEqual(['tel:4008888888', 'weixin://']);
  });

  test('a text from the platform is as high as its content, and its links open outside of it', async () => {
    render(<HtmlView html="<p>公告</p>" />, { wrapper });
    const pages = playPages();
    await pages.open({ height: 640 });
    expect(pages.window().document.body.textContent).toBe('公告');
    expect(drawnPage().props.style).toContainEqual({ height: 640 });
    expect(await pages.follow('file:///data')).toBe(false);
    expect(await pages.follow(own)).toBe(false);
    await pages.followToWindow(foreign);
    expect(openedOutside).toEqual([own, foreign]);
    const ended = drawnPage();
    await pages.end();
    expect(drawnPage()).not.toBe(ended);
    await pages.end();
    expect(failure()).toBeTruthy();
  });
});

test('an iPhone hands a file that it can not show to the app, and keeps the page', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const fetched: string[] = [];
  render(<WebView source={{ uri: own }} onDownload={address => fetched.push(address)} />);
  const pages = playPages();
  await pages.open();
  await pages.download(`${own}.zip`);
  expect(fetched).toEqual([`${own}.zip`]);
  expect(bar()).toBeNull();
});

test('an iPhone plays the films of a page in their place, and lets a swiped page roll on', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  render(<WebView source={{ uri: own }} />);
  expect(drawnPage().props).toMatchObject({ allowsInlineMediaPlayback: true, decelerationRate: 0.998 });
});

const paper = "https://files.example/a'b.pdf";

test.each([
  { system: 'ios', told: 'userAgent', papers: [paper] },
  { system: 'android', told: 'userAgent', papers: [undefined, paper] },
  { system: 'android', told: 'LoadSuccess', papers: [undefined] },
] as const)("a contract's page on $system that tells of '$told' while it loads is given $papers", async row => {
  jest.replaceProperty(Platform, 'OS', row.system);
  const view = createRef<PdfViewReference>();
  const config = { common: {}, webHosts: [], pdfViewerUrl: own };
  render(
    <ApplicationContext value={{ config } as unknown as ApplicationValue}>
      <PdfView ref={view} pdfUrl={paper} />
    </ApplicationContext>,
  );
  const pages = playPages();
  const script = `window.papers = [window._pdf];
    window._onMessage = text => papers.push(JSON.parse(decodeURIComponent(text)).data);
    ReactNativeWebView.postMessage('{"type":"${row.told}"}')`;
  await pages.open({ script });
  expect(pages.window()).toMatchObject({ papers: row.papers });
  // A link in the document may lead anywhere.
  await pages.follow(foreign, { script });
  expect([pages.window(), '_pdf' in pages.window()]).toMatchObject([{ papers: [undefined] }, false]);
});

test('Android says in Chinese that it fetches a file', async () => {
  render(<WebView source={{ uri: own }} />);
  expect(await playPages().download(`${own}.zip`)).toMatch('正在下载');
  expect(drawnPage().props.lackPermissionToDownloadMessage).toMatch('权限');
});

test.each([
  { system: 'android', isProduction: true, outside: ['http://pages.example'] },
  { system: 'android', isProduction: false, outside: [] },
  { system: 'ios', isProduction: true, outside: [] },
] as const)(
  'in a build of $system, for production: $isProduction, unencrypted pages open where they can',
  async row => {
    jest.replaceProperty(Platform, 'OS', row.system);
    process.env.EXPO_PUBLIC_PRODUCTION = String(row.isProduction);
    render(<WebView source={{ uri: own }} />);
    const pages = playPages();
    await pages.open();
    await pages.follow('http://pages.example');
    expect(openedOutside).toEqual(row.outside);
    render(<HtmlView html="" />, { wrapper });
    expect(drawnPage().props.newSource.html.includes('upgrade-insecure-requests')).toBe(row.outside.length > 0);
  },
);

test('a page leaves the keyboard of Android its room, unless the view does so by itself', async () => {
  jest.spyOn(View.prototype as View, 'measure').mockImplementation(tell => tell(0, 0, 390, 754, 0, 90));
  const room = () => StyleSheet.flatten([screen.toJSON()].flat()[0]?.props.style).paddingBottom;
  render(<WebView source={{ uri: own }} />);
  const pages = playPages();
  const show = (page: object, seen: object) =>
    pages.run(`Object.assign(window, ${JSON.stringify(page)}); Object.assign(visualViewport, ${JSON.stringify(seen)});
      visualViewport.dispatchEvent(new Event('resize'))`);
  await pages.open({ script: 'window.visualViewport = new EventTarget()' });
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 344 } }));
  // A page wider than the phone, whole and near.
  const wide = { innerWidth: 780, innerHeight: 820 };
  await show(wide, { width: 780, height: 820, scale: 0.5 });
  await show(wide, { width: 390, height: 410, scale: 1 });
  expect(room()).toBe(344);
  await show({ innerWidth: 390, innerHeight: 754 }, { width: 390, height: 410, scale: 1 });
  expect(room()).toBe(0);
});

test.each([
  { answer: 'granted', offered: [['camera'], ['camera', 'files'], ['camera', 'files']] },
  { answer: 'blocked', offered: [['files'], ['files'], ['files']] },
] as const)('Android offers its camera to a field for photos, once the user has $answer it', async row => {
  answerRequests('camera', row.answer);
  render(<WebView source={{ uri: own }} />);
  const pages = playPages();
  const fields = ['accept="image/*" capture', 'accept=".jpg"', 'accept="video/*" capture'];
  await pages.open({ html: fields.map((kind, place) => `<input type="file" ${kind} id="at${place}">`).join('') });
  const offered = [];
  for (const place of fields.keys()) offered.push(await pages.choose(`#at${place}`));
  expect(offered).toEqual(row.offered);
});
