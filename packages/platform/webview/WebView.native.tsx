import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { setCookies } from '../cookies';
import { openURL } from '../links';
import { requestPermission } from '../permissions';
import { getOS } from '../system';
import { isShowable } from './clearText';
import { answerPhoto, pageNotes, phoneScript } from './phoneScript';
import type { WebPageState, WebViewFailure, WebViewProps } from './types';

export function WebView({
  ref,
  source,
  cookies = [],
  globals = {},
  script = '',
  onLoadStart,
  onLoadProgress,
  onLoadEnd,
  onError,
  onPageChange,
  onMessage,
  onDownload = openOutside,
  onScroll,
  ...rest
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const shown = useRef<WebPageState>({ url: '', title: '', canGoBack: false });
  /** Where the page is going, or could not get to. */
  const next = useRef({ address: '', hasFailed: false });
  const [life, setLife] = useState({ number: 0, uri: '', address: '' });
  const uri = 'uri' in source ? source.uri : '';
  const isPrepared = useStoredCookies(uri, cookies, life.number);
  const run = (code: string) => view.current?.injectJavaScript(`${code}; true;`);

  useImperativeHandle(ref, () => ({
    reload() {
      if (next.current.hasFailed) run(`location.assign(${JSON.stringify(next.current.address)})`);
      else view.current?.reload();
    },
    goBack() {
      if (next.current.hasFailed) finish(shown.current);
      else view.current?.goBack();
    },
    postMessage: text => run(`window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }))`),
    call: (name, ...args) => run(`window[${JSON.stringify(name)}](...${JSON.stringify(args)})`),
  }));

  /** Short of memory, a phone ends the process of a page in the background, and leaves an empty view. */
  const revive = () => setLife(({ number }) => ({ number: number + 1, uri, address: shown.current.url }));

  function changePage(page: WebPageState) {
    shown.current = toPage(page);
    onPageChange?.(shown.current);
  }

  function finish(page: WebPageState) {
    next.current.hasFailed = false;
    changePage(page);
    onLoadEnd?.(shown.current);
  }

  function fail(failure: WebViewFailure) {
    onError?.(failure);
    // An iPhone stays on the page before, and knows of no way back to it.
    if (getOS() !== 'ios' || !shown.current.url) return;
    next.current.hasFailed = true;
    onPageChange?.({ ...shown.current, canGoBack: true });
  }

  async function givePhotos() {
    const answer = await requestPermission('camera').catch(() => 'denied');
    run(answerPhoto(answer === 'granted'));
  }

  function receive(text: string, page: WebPageState) {
    // With a message, Android names no more of the address than the origin.
    if (text === pageNotes.titled) changePage({ ...page, url: shown.current.url });
    else if (text === pageNotes.photo) givePhotos();
    else onMessage?.(text, toPage(page));
  }

  if (!isPrepared) return <View style={rest.style} />;
  return (
    <NativeWebView
      {...rest}
      key={life.number}
      ref={view}
      source={uri && uri === life.uri ? { ...source, uri: life.address } : source}
      injectedJavaScriptBeforeContentLoaded={`${setGlobals(source, globals)} ${phoneScript(getOS() === 'android')} true;`}
      injectedJavaScript={`${phoneScript(getOS() === 'android')} ${script}; true;`}
      originWhitelist={anywhere}
      onShouldStartLoadWithRequest={({ url }) => follow(url, source)}
      // Android would hand links to a new window to the phone's browser, where nobody is signed in.
      setSupportMultipleWindows={false}
      downloadingMessage="正在下载，可在通知栏查看"
      lackPermissionToDownloadMessage="未获取到您的储存权限，无法下载"
      onFileDownload={({ nativeEvent }) => {
        // The page that the link stands on has never gone.
        finish(shown.current);
        onDownload(nativeEvent.downloadUrl);
      }}
      onContentProcessDidTerminate={revive}
      onRenderProcessGone={revive}
      renderError={() => <View />}
      onLoadStart={({ nativeEvent: page }) => {
        // Android also says so when a page moves within itself, and when the view shows its own page about a failure.
        if (getOS() === 'android' && !page.loading) return changePage(page);
        next.current = { address: page.url, hasFailed: false };
        onLoadStart?.();
      }}
      onLoadProgress={event => onLoadProgress?.(event.nativeEvent.progress)}
      onLoad={({ nativeEvent: page }) => finish(page)}
      onError={({ nativeEvent: failure }) => fail(failure)}
      // Without a handler the page is given no way to post messages, so there is always one.
      onMessage={({ nativeEvent: page }) => receive(page.data, page)}
      onScroll={event => onScroll?.(event.nativeEvent)}
    />
  );
}

const anywhere = ['*'];

const openOutside = (address: string) => void openURL(address).catch(() => {});

/** Addresses that stay in the view. iOS turns the sheets of a table into pages of their own. */
const pages = /^(https?|about|blob|data):/i;
const pagesOfFile = /^(file|about|x-apple-ql-[\w-]+):/i;

/** By itself the view first asks who can open a "tel:" link, which Android tells no app. */
function follow(address: string, source: WebViewProps['source']) {
  const isFile = 'uri' in source && source.uri.startsWith('file:');
  if ((isFile ? pagesOfFile : pages).test(address) && isShowable(address)) return true;
  openOutside(address);
  return false;
}

const toPage = ({ url, title, canGoBack }: WebPageState): WebPageState => ({ url, title, canGoBack });

/** Runs before each page that the view comes to, so it looks first whose page that is. */
function setGlobals(source: WebViewProps['source'], globals: object) {
  const origin = 'uri' in source ? `new URL(${JSON.stringify(source.uri)}).origin` : 'location.origin';
  return `if (location.origin === ${origin}) Object.assign(window, ${JSON.stringify(globals)});`;
}

/** Whether the phone holds the cookies of a page, which it then sends with all that the page asks for. */
function useStoredCookies(address: string, cookies: NonNullable<WebViewProps['cookies']>, life: number) {
  const [host = ''] = /^https?:\/\/[^/?#]+/i.exec(address) ?? [];
  const isNeeded = host !== '' && cookies.length > 0;
  const place = `${host} ${life}`;
  const [stored, setStored] = useState<string>();
  const store = useEffectEvent(() => setCookies(host, cookies));

  // biome-ignore lint/correctness/useExhaustiveDependencies: other cookies are stored while the page stays
  useEffect(() => {
    if (!isNeeded) return;
    let isWanted = true;
    store().then(() => isWanted && setStored(place));
    return () => {
      isWanted = false;
    };
  }, [isNeeded, place, JSON.stringify(cookies)]);
  return !isNeeded || stored === place;
}
