import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { encodeAddress } from '../files/paths';
import { openURL } from '../links';
import { requestPermission } from '../permissions';
import { getOS } from '../system';
import { isShowable } from './clearText';
import { answerPhoto, pageNotes, phoneScript } from './phoneScript';
import type { WebPageState, WebViewProps } from './types';
import { useLife } from './useLife';
import { usePageState } from './usePageState';
import { useStoredCookies } from './useStoredCookies';

/** Whether a page's own scripts may run before its globals are there. */
export const areGlobalsLate = () => getOS() === 'android';

/** Each source has a view of its own, whose history begins with it. */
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
  const page = usePageState({ onLoadStart, onLoadEnd, onError, onPageChange });
  const hasCookies = useStoredCookies(source, cookies);
  const life = useLife(() => onError?.({ code: 0, description: '' }));
  const watch = phoneScript(getOS() === 'android');

  const run = (code: string) => view.current?.injectJavaScript(`${code}; true;`);

  useImperativeHandle(ref, () => ({
    reload() {
      if (life.isOver) life.restart();
      else if (page.isLost.current) run(`location.assign(${JSON.stringify(page.address.current)})`);
      else view.current?.reload();
    },
    goBack() {
      if (page.isLost.current) page.stay();
      else view.current?.goBack();
    },
    postMessage: text => run(`window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }))`),
    call: (name, ...args) => run(`window[${JSON.stringify(name)}](...${JSON.stringify(args)})`),
  }));

  function download(address: string) {
    page.stay();
    onDownload?.(address);
  }

  async function givePhotos() {
    const answer = await requestPermission('camera').catch(() => 'denied');
    run(answerPhoto(answer === 'granted'));
  }

  function receive(text: string, sender: WebPageState) {
    page.hear(sender);
    if (text === pageNotes.photo) givePhotos();
    else if (text === pageNotes.fitted) onKeyboardFitted?.();
    else if (text !== pageNotes.titled) onMessage?.(text, sender);
  }

  if (!hasCookies || life.isOver) return <View style={rest.style} />;
  return (
    <NativeWebView
      {...rest}
      {...page.events}
      key={life.key}
      ref={view}
      source={'uri' in source ? { ...source, uri: toNative(life.address || source.uri) } : source}
      injectedJavaScriptBeforeContentLoaded={`${setGlobals(source, globals)} ${watch} true;`}
      injectedJavaScript={`${watch} ${script}; true;`}
      originWhitelist={anywhere}
      onShouldStartLoadWithRequest={({ url }) => follow(url, source)}
      // Android would hand links to a new window to the phone's browser, where nobody is signed in.
      setSupportMultipleWindows={false}
      // Left to itself, a page on an iPhone would stand still as soon as the finger leaves it.
      decelerationRate={0.998}
      // An iPhone would show each video over the whole screen, also that of a page's own camera.
      allowsInlineMediaPlayback
      downloadingMessage="正在下载，可在通知栏查看"
      lackPermissionToDownloadMessage="未获取到您的储存权限，无法下载"
      // With a listener, an iPhone also leaves to it what a site calls an attachment, and would show otherwise.
      onFileDownload={onDownload && (({ nativeEvent }) => download(nativeEvent.downloadUrl))}
      onContentProcessDidTerminate={() => life.end(page.address.current)}
      onRenderProcessGone={() => life.end(page.address.current)}
      renderError={() => <View />}
      onLoadProgress={event => onLoadProgress?.(event.nativeEvent.progress)}
      // Without a handler the page is given no way to post messages, so there is always one.
      onMessage={({ nativeEvent }) => receive(nativeEvent.data, nativeEvent)}
      onScroll={onScroll && (event => onScroll(event.nativeEvent))}
    />
  );
}

const anywhere = ['*'];

/** Android's view reads an address as a browser does. */
const toNative = (address: string) => (getOS() === 'ios' ? encodeAddress(address) : address);

/** Addresses that stay in the view. iOS turns the sheets of a table into pages of their own. */
const pages = /^(https?|about|blob|data):/i;
const pagesOfFile = /^(file|about|x-apple-ql-[\w-]+):/i;

/** By itself the view first asks who can open a "tel:" link, which Android tells no app. */
function follow(address: string, source: WebViewProps['source']) {
  const isFile = 'uri' in source && source.uri.startsWith('file:');
  if ((isFile ? pagesOfFile : pages).test(address) && isShowable(address)) return true;
  openURL(address).catch(() => {});
  return false;
}

/** Runs before each page that the view comes to, so it looks first whose page that is. */
function setGlobals(source: WebViewProps['source'], globals: object) {
  const origin = 'uri' in source ? `new URL(${JSON.stringify(source.uri)}).origin` : 'location.origin';
  return `if (location.origin === ${origin}) Object.assign(window, ${JSON.stringify(globals)});`;
}
