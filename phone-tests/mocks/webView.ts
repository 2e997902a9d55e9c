import { act as actAndFlush, screen } from '@testing-library/react-native/pure';
import { parse } from 'acorn';
import { NativeModules, Platform } from 'react-native';
import { Commands } from 'react-native-webview/lib/RNCWebViewNativeComponent';
import { copyCookies, getCookieJar, loadJsdom, type PageWindow } from './cookies';
import { normalizeUrl, openedExternally } from './links';
import { isGranted } from './permissions';

type Visit = { url: string; window: PageWindow };

type Load = {
  html?: string;
  /** The page's own script. On Android it can run before the app's script. */
  script?: string;
  /** Height of the page's content. */
  height?: number;
  /** The page fails to load, as without a network connection. */
  isOffline?: boolean;
  /** The page never finishes loading, as on a slow connection. */
  keepsLoading?: boolean;
  /** Distance in the history from the previous page. 1 for a new page. */
  step?: number;
};

/** ECMAScript version of the web view in Android 7, which also lacks `ResizeObserver` and `composedPath`. */
const oldestLanguage = 2016;

const answers = new Map<number, boolean>();
NativeModules.RNCWebViewModule.shouldStartLoadWithLockIdentifier = (shouldStart: boolean, lock: number) =>
  void answers.set(lock, shouldStart);

/** Tests of the whole app don't use React's `act` environment, so wait until React has finished all scheduled work. */
async function act(step: () => Promise<void>) {
  if (!('IS_REACT_ACT_ENVIRONMENT' in globalThis) || globalThis.IS_REACT_ACT_ENVIRONMENT) return actAndFlush(step);
  await step();
  const { unstable_scheduleCallback: schedule, unstable_IdlePriority: last } = require('scheduler');
  await new Promise<void>(resolve => schedule(last, () => resolve()));
}

export const getWebView = () => screen.UNSAFE_getByType('RNCWebView' as never);

/**
 * Simulates the phone's side of the rendered web view. The order of its events and of the app's scripts follows
 * `RNCWebViewClient` on Android and `RNCWebViewImpl` on iOS.
 */
export function createWebViewDriver() {
  const isAndroid = Platform.OS === 'android';
  const posted: (() => Promise<void>)[] = [];
  let visits: Visit[] = [];
  let index = -1;
  let lock = 0;
  let isChoosing = false;
  let isSlow = false;

  async function settle() {
    await act(async () => void (await new Promise(resolve => setTimeout(resolve, 5))));
    await posted.shift()?.();
  }

  async function sendEvent(event: string, more: object = {}) {
    const { url = '', window } = visits[index] ?? {};
    const nativeEvent = { url, title: window?.document.title ?? '', canGoBack: index > 0, loading: false, ...more };
    await act(async () => getWebView().props[event]?.({ nativeEvent, persist() {}, isDefaultPrevented: () => false }));
    await settle();
  }

  async function requestLoad(url: string, isTopFrame: boolean) {
    lock += 1;
    await sendEvent('onShouldStartLoadWithRequest', { url, isTopFrame, lockIdentifier: lock });
    return answers.get(lock) === true;
  }

  function addToHistory(url: string, window: PageWindow, step = 1) {
    index += step;
    visits = [...visits.slice(0, index), { url, window }];
  }

  function createPage(url: string, { html = '', script = '', height, step }: Load) {
    const { JSDOM } = loadJsdom();
    const { window } = new JSDOM(html, { url, runScripts: 'outside-only', cookieJar: getCookieJar('pages') });
    Object.defineProperty(window.document.body, 'offsetHeight', { value: height });
    const SizeObserver = class {
      constructor(private readonly heard: () => void) {}
      observe = () => this.heard();
    };
    if (isAndroid) Reflect.deleteProperty(window.Event.prototype, 'composedPath');
    else window.ResizeObserver = SizeObserver as never;
    // On Android, messages contain only the origin of the sending frame.
    const sender = isAndroid ? window.location.origin : url;
    window.ReactNativeWebView = {
      postMessage: data => void posted.push(() => sendEvent('onMessage', { data: String(data), url: sender })),
    };
    const prepare = getWebView().props.injectedJavaScriptBeforeContentLoaded;
    for (const code of isAndroid ? [script, prepare] : [prepare, script]) run(window, code);
    addToHistory(url, window, step);
  }

  function run(window: PageWindow, code = '') {
    const script = `(function() {\n${code}\n})()`;
    parse(script, { ecmaVersion: oldestLanguage });
    window.eval(script);
  }
  const runEndScript = () => run(visits[index].window, getWebView().props.injectedJavaScript);

  async function loadOnAndroid(url: string, how: Load) {
    if (how.isOffline) {
      await sendEvent('onLoadingFinish', { url });
      await sendEvent('onLoadingError', { url, code: -2, description: 'net::ERR_INTERNET_DISCONNECTED' });
      // Android then displays its own error page.
      createPage(url, { html: '<title>网页无法打开</title>' });
      return sendEvent('onLoadingStart');
    }
    await sendEvent('onLoadingProgress', { progress: 0.1 });
    createPage(url, how);
    await sendEvent('onLoadingStart', { loading: true });
    if (how.keepsLoading) return;
    await sendEvent('onLoadingProgress', { progress: 1 });
    runEndScript();
    await sendEvent('onLoadingFinish');
  }

  async function loadOnIos(url: string, { step = 1, ...how }: Load) {
    // The previous page is still displayed, but a step back has already changed the history.
    const title = visits[index]?.window.document.title ?? '';
    index += Math.min(step, 0);
    await sendEvent('onLoadingStart', { url, title });
    if (how.keepsLoading) return;
    if (how.isOffline)
      return sendEvent('onLoadingError', { domain: 'NSURLErrorDomain', code: -1009, description: 'offline' });
    const { sharedCookiesEnabled } = getWebView().props;
    if (sharedCookiesEnabled) copyCookies('requests');
    createPage(url, { ...how, step: Math.max(step, 0) });
    runEndScript();
    await sendEvent('onLoadingProgress', { progress: 1 });
    await sendEvent('onLoadingFinish');
    if (sharedCookiesEnabled) copyCookies('pages');
  }

  const load = isAndroid ? loadOnAndroid : loadOnIos;

  async function goBackInPage(window: PageWindow) {
    index -= 1;
    window.history.back();
    await settle();
    await sendEvent(isAndroid ? 'onLoadingStart' : 'onLoadingFinish');
  }

  let loading = Promise.resolve();
  Object.assign(Commands, {
    injectJavaScript(_: unknown, code: string) {
      // jsdom doesn't navigate by itself, so start loading the page here.
      const [, address] = /^location\.assign\("(.+)"\)/.exec(code) ?? [];
      if (address) loading = load(address, {});
      else if (visits[index]) run(visits[index].window, code);
    },
    reload() {
      const last = visits[index];
      loading = last ? load(last.url, { step: 0 }) : load(getWebView().props.newSource.uri, {});
    },
    goBack() {
      const { url, window } = visits[index - 1];
      if (window === visits[index].window) {
        loading = goBackInPage(window);
        return;
      }
      loading = load(url, { step: -1, keepsLoading: isSlow });
    },
  });

  return {
    window: () => visits[index].window,

    /** Going back starts to load a page from now on, but never finishes. */
    keepLoading() {
      isSlow = true;
    },

    run(code: string) {
      run(visits[index].window, code);
      return settle();
    },

    /** Loads the initial page. Only iOS asks the app for permission first. */
    async open(how: Load = {}) {
      await settle();
      const { uri = 'about:blank', html } = getWebView().props.newSource;
      const address = normalizeUrl(uri);
      if (isAndroid || (await requestLoad(address, true))) await load(address, { html, ...how });
    },

    /** Runs an action of the app that makes the web view load another page. */
    async runInApp(start: () => void) {
      await act(async () => start());
      await loading;
      await settle();
    },

    /**
     * Opens a link, or a page requested by a script. For links in frames, Android asks the app only about unusual URL
     * schemes.
     */
    async openLink(url: string, { inFrame = false, ...how }: Load & { inFrame?: boolean } = {}) {
      const isAllowed = (isAndroid && inFrame && /^(https?|about):/.test(url)) || (await requestLoad(url, !inFrame));
      if (isAllowed && !inFrame) await load(url, how);
      return isAllowed;
    },

    /** Opens a link that requests a new window. By default, Android opens it in the phone's browser. */
    async openLinkInNewWindow(url: string) {
      if (isAndroid && getWebView().props.setSupportMultipleWindows !== false) openedExternally.push('browser');
      else await this.openLink(url);
    },

    /** Changes the URL with `history.pushState`. Android then sends only a start event, iOS only a finish event. */
    async pushState(path: string) {
      const { window } = visits[index];
      window.history.pushState(null, '', path);
      addToHistory(window.location.href, window);
      await sendEvent(isAndroid ? 'onLoadingStart' : 'onLoadingFinish');
    },

    /** Sends a message to the app from a frame in the page. */
    postFromFrame: (url: string, data: string) => sendEvent('onMessage', { url, data }),

    /** Opens a link to a file that the web view can't display. Android downloads it by itself and shows a message. */
    async download(url: string) {
      if (isAndroid) return getWebView().props.downloadingMessage ?? 'Downloading';
      if (!(await requestLoad(url, true))) return;
      await sendEvent('onLoadingStart', { url });
      if (getWebView().props.hasOnFileDownload) await sendEvent('onFileDownload', { downloadUrl: url });
    },

    /**
     * Presses a file input and returns the sources that Android offers. An input that only accepts the camera blocks
     * itself and all other file inputs if the app has no camera permission, or if it doesn't accept photos.
     */
    async pressFileInput(selector: string) {
      let offered: string[] = [];
      const { document } = visits[index].window;
      const open = (event: Event) => {
        if (event.defaultPrevented || isChoosing) return;
        const field = event.target as HTMLInputElement;
        const needsCamera = field.hasAttribute('capture');
        const hasCamera = isGranted('camera') && (!needsCamera || /^$|image|jpg/.test(field.accept));
        offered = [hasCamera ? 'camera' : '', needsCamera ? '' : 'files'].filter(Boolean);
        isChoosing = offered.length === 0;
      };
      document.addEventListener('click', open);
      document.querySelector<HTMLElement>(selector)?.click();
      await settle();
      document.removeEventListener('click', open);
      return offered;
    },

    /** Simulates that the phone ends the page's process in the background, because memory is low. */
    async killProcess() {
      await sendEvent(isAndroid ? 'onRenderProcessGone' : 'onContentProcessDidTerminate');
      visits = [];
      index = -1;
    },
  };
}
