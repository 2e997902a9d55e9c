import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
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
      ref={view}
      source={withCookies(source, cookies)}
      injectedJavaScriptBeforeContentLoaded={preparation(source, cookies, globals)}
      injectedJavaScript={script && `${script}; true;`}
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
