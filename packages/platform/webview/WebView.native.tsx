import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { encodeUrl } from '../files/paths';
import { openURL } from '../links';
import { requestPermission } from '../permissions';
import { getOS } from '../system';
import type { WebPageState, WebViewProps } from './types';
import { canOpenInWebView } from './unencryptedHttp';
import { useSetPageCookies } from './useSetPageCookies';
import { useWebPageState } from './useWebPageState';
import { useWebViewRestart } from './useWebViewRestart';
import { createCameraPermissionResultScript, createWebPageScript, pageScriptMessages } from './webPageScript';

/** Whether a page's own scripts may run before the app has set its global variables in the page. */
export const canPageRunBeforeGlobals = () => getOS() === 'android';

/** Basic web view. It is remounted for each source, so that its history starts with that page. */
export function WebView(props: WebViewProps) {
  const { source } = props;
  return <PageView {...props} key={'uri' in source ? source.uri : source.html} />;
}

function PageView({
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
  onDownload,
  onKeyboardFitted,
  onScroll,
  ...rest
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const page = useWebPageState({ onLoadStart, onLoadEnd, onError, onPageChange });
  const hasCookies = useSetPageCookies(source, cookies);
  const life = useWebViewRestart(() => onError?.({ code: 0, description: '' }));
  const watch = createWebPageScript(getOS() === 'android');

  const run = (code: string) => view.current?.injectJavaScript(`${code}; true;`);

  useImperativeHandle(ref, () => ({
    reload() {
      if (life.isOver) life.restart();
      else if (page.hasFailed.current) run(`location.assign(${JSON.stringify(page.address.current)})`);
      else view.current?.reload();
    },
    goBack() {
      if (page.hasFailed.current) page.returnToShownPage();
      else view.current?.goBack();
    },
    postMessage: text => run(`window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }))`),
    call: (name, ...args) => run(`window[${JSON.stringify(name)}](...${JSON.stringify(args)})`),
  }));

  function download(url: string) {
    page.returnToShownPage();
    onDownload?.(url);
  }

  async function requestCamera() {
    const status = await requestPermission('camera').catch(() => 'denied');
    run(createCameraPermissionResultScript(status === 'granted'));
  }

  function receive(text: string, sender: WebPageState) {
    page.updateFromMessage(sender);
    if (text === pageScriptMessages.photo) requestCamera();
    else if (text === pageScriptMessages.fitted) onKeyboardFitted?.();
    else if (text !== pageScriptMessages.titled) onMessage?.(text, sender);
  }

  if (!hasCookies || life.isOver) return <View style={rest.style} />;
  return (
    <NativeWebView
      {...rest}
      {...page.events}
      key={life.key}
      ref={view}
      source={'uri' in source ? { ...source, uri: toNativeUrl(life.address || source.uri) } : source}
      injectedJavaScriptBeforeContentLoaded={`${setGlobals(source, globals)} ${watch} true;`}
      injectedJavaScript={`${watch} ${script}; true;`}
      originWhitelist={allOrigins}
      onShouldStartLoadWithRequest={({ url }) => shouldLoad(url, source)}
      // Opens links with `target="_blank"` in the web view. Android would otherwise open them in the phone's browser,
      // where the user isn't signed in.
      setSupportMultipleWindows={false}
      // Lets scrolling continue after the finger is lifted. By default, it stops immediately on iOS.
      decelerationRate={0.998}
      // Prevents iOS from playing every video in full screen, including a page's own camera preview.
      allowsInlineMediaPlayback
      downloadingMessage="正在下载，可在通知栏查看"
      lackPermissionToDownloadMessage="未获取到您的储存权限，无法下载"
      // On iOS, setting this listener also routes attachment responses to it, which the web view would otherwise
      // display.
      onFileDownload={onDownload && (({ nativeEvent }) => download(nativeEvent.downloadUrl))}
      onContentProcessDidTerminate={() => life.end(page.address.current)}
      onRenderProcessGone={() => life.end(page.address.current)}
      renderError={() => <View />}
      onLoadProgress={event => onLoadProgress?.(event.nativeEvent.progress)}
      // Always set, since the page can only post messages if there is a handler.
      onMessage={({ nativeEvent }) => receive(nativeEvent.data, nativeEvent)}
      onScroll={onScroll && (event => onScroll(event.nativeEvent))}
    />
  );
}

const allOrigins = ['*'];

/** iOS only accepts encoded URLs. Android's web view encodes them itself. */
const toNativeUrl = (address: string) => (getOS() === 'ios' ? encodeUrl(address) : address);

/** URLs that the web view may open from a web page. */
const webPageUrls = /^(https?|about|blob|data):/i;
/** URLs that the web view may open from a local file. On iOS, the sheets of a spreadsheet have a special URL scheme. */
const filePageUrls = /^(file|about|x-apple-ql-[\w-]+):/i;

/**
 * Returns whether the web view may load a URL. Other links, such as "tel:", are opened in another app. The web view
 * would do this itself, but on Android it fails to find the other app.
 */
function shouldLoad(url: string, source: WebViewProps['source']) {
  const isFile = 'uri' in source && source.uri.startsWith('file:');
  if ((isFile ? filePageUrls : webPageUrls).test(url) && canOpenInWebView(url)) return true;
  openURL(url).catch(() => {});
  return false;
}

/**
 * Returns a script that sets global variables. It runs on every page that the view opens, so it checks the origin
 * first.
 */
function setGlobals(source: WebViewProps['source'], globals: object) {
  const origin = 'uri' in source ? `new URL(${JSON.stringify(source.uri)}).origin` : 'location.origin';
  return `if (location.origin === ${origin}) Object.assign(window, ${JSON.stringify(globals)});`;
}
