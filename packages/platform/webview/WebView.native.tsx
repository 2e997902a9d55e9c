import { useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { openURL } from '../links';
import { cookieText } from './cookieText';
import type { WebPageState, WebViewProps } from './types';

export function WebView({
  ref,
  source,
  cookies = [],
  globals = {},
  script,
  onLoadProgress,
  onLoadEnd,
  onError,
  onPageChange,
  onMessage,
  onScroll,
  ...rest
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const [life, setLife] = useState(0);
  // Short of memory, a phone ends the process of a page in the background, and leaves an empty view.
  const revive = () => setLife(last => last + 1);

  useImperativeHandle(ref, () => {
    const run = (code: string) => view.current?.injectJavaScript(`${code}; true;`);
    return {
      reload: () => view.current?.reload(),
      goBack: () => view.current?.goBack(),
      postMessage: text => run(`window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }))`),
      call: (name, ...args) => run(`window[${JSON.stringify(name)}](...${JSON.stringify(args)})`),
    };
  }, []);

  return (
    <NativeWebView
      {...rest}
      key={life}
      ref={view}
      source={withCookies(source, cookies)}
      injectedJavaScriptBeforeContentLoaded={preparation(source, cookies, globals)}
      injectedJavaScript={script && `${script}; true;`}
      originWhitelist={anywhere}
      onShouldStartLoadWithRequest={({ url }) => follow(url, source)}
      // Android would hand links to a new window to the phone's browser, where nobody is signed in.
      setSupportMultipleWindows={false}
      onContentProcessDidTerminate={revive}
      onRenderProcessGone={revive}
      renderError={() => <View />}
      onLoadProgress={event => onLoadProgress?.(event.nativeEvent.progress)}
      onLoadEnd={event => onLoadEnd?.(toPage(event.nativeEvent))}
      onError={event => onError?.(event.nativeEvent)}
      onNavigationStateChange={event => onPageChange?.(toPage(event))}
      // Without a handler the page is given no way to post messages, so there is always one.
      onMessage={event => onMessage?.(event.nativeEvent.data, toPage(event.nativeEvent))}
      onScroll={event => onScroll?.(event.nativeEvent)}
    />
  );
}

const anywhere = ['*'];

/** Addresses that stay in the view. iOS turns the sheets of a table into pages of their own. */
const pages = /^(https?|about):/i;
const pagesOfFile = /^(file|about|x-apple-ql-[\w-]+):/i;

/** By itself the view first asks who can open a "tel:" link, which Android tells no app. */
function follow(address: string, source: WebViewProps['source']) {
  const isFile = 'uri' in source && source.uri.startsWith('file:');
  if ((isFile ? pagesOfFile : pages).test(address)) return true;
  openURL(address).catch(() => {});
  return false;
}

const toPage = ({ url, title, canGoBack }: WebPageState): WebPageState => ({ url, title, canGoBack });

/** The first request already carries the cookies; the page's own script can only set them for the next ones. */
function withCookies(source: WebViewProps['source'], cookies: NonNullable<WebViewProps['cookies']>) {
  if ('html' in source || cookies.length === 0) return source;
  return { ...source, headers: { ...source.headers, Cookie: cookies.map(cookieText).join('; ') } };
}

/** Runs before each page that the view comes to, so it looks first whose page that is. */
function preparation(source: WebViewProps['source'], cookies: NonNullable<WebViewProps['cookies']>, globals: object) {
  const origin = 'uri' in source ? `new URL(${JSON.stringify(source.uri)}).origin` : 'location.origin';
  const set = cookies.map(cookie => `document.cookie = ${JSON.stringify(`${cookieText(cookie)}; path=/`)};`).join('');
  return `if (location.origin === ${origin}) { ${set} Object.assign(window, ${JSON.stringify(globals)}); } true;`;
}
