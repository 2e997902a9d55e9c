import { act as actAndFlush, screen } from '@testing-library/react-native/pure';
import { parse } from 'acorn';
import { NativeModules, Platform } from 'react-native';
import { Commands } from 'react-native-webview/lib/RNCWebViewNativeComponent';
import { browser, cookiesOf, type PageWindow, shareCookies } from './cookies';
import { openedOutside, readAddress } from './links';
import { isGranted } from './rights';

type Visit = { url: string; window: PageWindow };

type Load = {
  html?: string;
  /** The page's own script, which Android may run before that of the app. */
  script?: string;
  /** How high the text comes out. */
  height?: number;
  /** Nothing answers, as without a network. */
  fails?: boolean;
  /** Its end is still to come, as on a slow line. */
  lasts?: boolean;
  /** How far it lies in the history from the page before: 1 for a new one. */
  step?: number;
};

/** That of the web views which Android 7 came with; they lack `ResizeObserver` and `composedPath` too. */
const oldestLanguage = 2016;

const answers = new Map<number, boolean>();
NativeModules.RNCWebViewModule.shouldStartLoadWithLockIdentifier = (shouldStart: boolean, lock: number) =>
  void answers.set(lock, shouldStart);

/** The tests of the whole app let React work by itself: then it has to come to its end. */
async function act(step: () => Promise<void>) {
  if (!('IS_REACT_ACT_ENVIRONMENT' in globalThis) || globalThis.IS_REACT_ACT_ENVIRONMENT) return actAndFlush(step);
  await step();
  const { unstable_scheduleCallback: schedule, unstable_IdlePriority: last } = require('scheduler');
  await new Promise<void>(resolve => schedule(last, () => resolve()));
}

export const drawnPage = () => screen.UNSAFE_getByType('RNCWebView' as never);

/**
 * The web view that the app draws, driven as its phone drives it: what it tells the app, in which order, and when the
 * app's scripts run, follows `RNCWebViewClient` on Android and `RNCWebViewImpl` on iOS.
 */
export function playPages() {
  const isAndroid = Platform.OS === 'android';
  const posted: (() => Promise<void>)[] = [];
  let visits: Visit[] = [];
  let place = -1;
  let lock = 0;
  let isChoosing = false;
  let isSlow = false;

  async function settle() {
    await act(async () => void (await new Promise(resolve => setTimeout(resolve, 5))));
    await posted.shift()?.();
  }

  async function tell(event: string, more: object = {}) {
    const { url = '', window } = visits[place] ?? {};
    const nativeEvent = { url, title: window?.document.title ?? '', canGoBack: place > 0, loading: false, ...more };
    await act(async () => drawnPage().props[event]?.({ nativeEvent, persist() {}, isDefaultPrevented: () => false }));
    await settle();
  }

  async function ask(url: string, isTopFrame: boolean) {
    lock += 1;
    await tell('onShouldStartLoadWithRequest', { url, isTopFrame, lockIdentifier: lock });
    return answers.get(lock) === true;
  }

  function visit(url: string, window: PageWindow, step = 1) {
    place += step;
    visits = [...visits.slice(0, place), { url, window }];
  }

  function arrive(url: string, { html = '', script = '', height, step }: Load) {
    const { JSDOM } = browser();
    const { window } = new JSDOM(html, { url, runScripts: 'outside-only', cookieJar: cookiesOf('pages') });
    Object.defineProperty(window.document.body, 'offsetHeight', { value: height });
    const SizeObserver = class {
      constructor(private readonly heard: () => void) {}
      observe = () => this.heard();
    };
    if (isAndroid) Reflect.deleteProperty(window.Event.prototype, 'composedPath');
    else window.ResizeObserver = SizeObserver as never;
    // Android names no more than the frame's origin.
    const sender = isAndroid ? window.location.origin : url;
    window.ReactNativeWebView = {
      postMessage: data => void posted.push(() => tell('onMessage', { data: String(data), url: sender })),
    };
    const prepare = drawnPage().props.injectedJavaScriptBeforeContentLoaded;
    for (const code of isAndroid ? [script, prepare] : [prepare, script]) run(window, code);
    visit(url, window, step);
  }

  function run(window: PageWindow, code = '') {
    const script = `(function() {\n${code}\n})()`;
    parse(script, { ecmaVersion: oldestLanguage });
    window.eval(script);
  }
  const end = () => run(visits[place].window, drawnPage().props.injectedJavaScript);

  async function loadOnAndroid(url: string, how: Load) {
    if (how.fails) {
      await tell('onLoadingFinish', { url });
      await tell('onLoadingError', { url, code: -2, description: 'net::ERR_INTERNET_DISCONNECTED' });
      // The view's own page about it.
      arrive(url, { html: '<title>网页无法打开</title>' });
      return tell('onLoadingStart');
    }
    await tell('onLoadingProgress', { progress: 0.1 });
    arrive(url, how);
    await tell('onLoadingStart', { loading: true });
    if (how.lasts) return;
    await tell('onLoadingProgress', { progress: 1 });
    end();
    await tell('onLoadingFinish');
  }

  async function loadOnApple(url: string, { step = 1, ...how }: Load) {
    // The page before is still there, though a step back has moved the history already.
    const title = visits[place]?.window.document.title ?? '';
    place += Math.min(step, 0);
    await tell('onLoadingStart', { url, title });
    if (how.lasts) return;
    if (how.fails) return tell('onLoadingError', { domain: 'NSURLErrorDomain', code: -1009, description: 'offline' });
    const { sharedCookiesEnabled } = drawnPage().props;
    if (sharedCookiesEnabled) shareCookies('requests');
    arrive(url, { ...how, step: Math.max(step, 0) });
    end();
    await tell('onLoadingProgress', { progress: 1 });
    await tell('onLoadingFinish');
    if (sharedCookiesEnabled) shareCookies('pages');
  }

  const load = isAndroid ? loadOnAndroid : loadOnApple;

  async function moveWithin(window: PageWindow) {
    place -= 1;
    window.history.back();
    await settle();
    await tell(isAndroid ? 'onLoadingStart' : 'onLoadingFinish');
  }

  let loading = Promise.resolve();
  Object.assign(Commands, {
    injectJavaScript(_: unknown, code: string) {
      // The engine of these tests goes nowhere by itself.
      const [, address] = /^location\.assign\("(.+)"\)/.exec(code) ?? [];
      if (address) loading = load(address, {});
      else if (visits[place]) run(visits[place].window, code);
    },
    reload() {
      const last = visits[place];
      loading = last ? load(last.url, { step: 0 }) : load(drawnPage().props.newSource.uri, {});
    },
    goBack() {
      const { url, window } = visits[place - 1];
      if (window === visits[place].window) {
        loading = moveWithin(window);
        return;
      }
      loading = load(url, { step: -1, lasts: isSlow });
    },
  });

  return {
    window: () => visits[place].window,

    /** From now on, pages that the user goes back to begin to load and don't end. */
    slowDown() {
      isSlow = true;
    },

    run(code: string) {
      run(visits[place].window, code);
      return settle();
    },

    /** The view begins with what the app gives it, about which only an iPhone asks. */
    async open(how: Load = {}) {
      await settle();
      const { uri = 'about:blank', html } = drawnPage().props.newSource;
      const address = readAddress(uri);
      if (isAndroid || (await ask(address, true))) await load(address, { html, ...how });
    },

    /** The app sends the view elsewhere. */
    async send(start: () => void) {
      await act(async () => start());
      await loading;
      await settle();
    },

    /** A link, or a script that leads elsewhere. Of what a frame shows, Android asks about unusual addresses alone. */
    async follow(url: string, { inFrame = false, ...how }: Load & { inFrame?: boolean } = {}) {
      const isAllowed = (isAndroid && inFrame && /^(https?|about):/.test(url)) || (await ask(url, !inFrame));
      if (isAllowed && !inFrame) await load(url, how);
      return isAllowed;
    },

    /** A link to a new window. Left to itself, Android hands it to the phone's browser. */
    async followToWindow(url: string) {
      if (isAndroid && drawnPage().props.setSupportMultipleWindows !== false) openedOutside.push('browser');
      else await this.follow(url);
    },

    /** As most pages move. Android tells of a load that never ends, iOS of the end of one that never began. */
    async push(path: string) {
      const { window } = visits[place];
      window.history.pushState(null, '', path);
      visit(window.location.href, window);
      await tell(isAndroid ? 'onLoadingStart' : 'onLoadingFinish');
    },

    /** A frame in the page speaks to the app. */
    postFromFrame: (url: string, data: string) => tell('onMessage', { url, data }),

    /** A link to what the view can't show. Android fetches it by itself, and says so. */
    async download(url: string) {
      if (isAndroid) return drawnPage().props.downloadingMessage ?? 'Downloading';
      if (!(await ask(url, true))) return;
      await tell('onLoadingStart', { url });
      if (drawnPage().props.hasOnFileDownload) await tell('onFileDownload', { downloadUrl: url });
    },

    /**
     * A field for files is pressed: what Android offers to take one from. A field that wants nothing but the camera waits
     * for ever without the right to it, and also where it doesn't take photos; and all others with it.
     */
    async choose(selector: string) {
      let offered: string[] = [];
      const { document } = visits[place].window;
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

    /** Short of memory, the phone ends the page's process while the app is in the background. */
    async end() {
      await tell(isAndroid ? 'onRenderProcessGone' : 'onContentProcessDidTerminate');
      visits = [];
      place = -1;
    },
  };
}
