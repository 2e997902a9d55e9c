import { useApplicationContext } from '@pelloq/application';
import { openURL } from '@pelloq/platform/links';
import { allowsClearText, useLife } from '@pelloq/platform/webview';
import { useState } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import { WebViewError } from '../WebViewError';
import { isOpenable, toPage } from './page';
import type { HtmlViewProps } from './types';

/**
 * The only script that runs: the page's policy forbids those in it, this one stands outside of the policy. It is run
 * at the start, for a text that still waits for its pictures, and at the end, since Android may be too early at first.
 * Android's older views don't tell of changes in between.
 */
const tellHeight = `(() => {
  const tell = () => ReactNativeWebView.postMessage(String(document.body.offsetHeight));
  const watch = () => window.ResizeObserver ? new ResizeObserver(tell).observe(document.body) : tell();
  if (document.readyState === 'loading') addEventListener('DOMContentLoaded', watch);
  else watch();
})(); true;`;

export function HtmlView({ html, style }: HtmlViewProps) {
  const { primaryColor } = useApplicationContext();
  const [height, setHeight] = useState(1);
  const life = useLife();

  function follow(address: string) {
    if (address.startsWith('about:')) return true;
    if (isOpenable(address)) openURL(address).catch(() => {});
    return false;
  }

  if (life.isOver) return <WebViewError onRetry={life.restart} />;
  return (
    <View style={style}>
      <WebView
        key={life.key}
        source={{ html: toPage(html, primaryColor, !allowsClearText()) }}
        // All addresses come to `follow`; by itself the view would hand those outside of the list to the system, and
        // those for a new window.
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) => follow(url)}
        setSupportMultipleWindows={false}
        injectedJavaScriptBeforeContentLoaded={tellHeight}
        injectedJavaScript={tellHeight}
        onContentProcessDidTerminate={() => life.end()}
        onRenderProcessGone={() => life.end()}
        onMessage={({ nativeEvent }) => setHeight(Number(nativeEvent.data) || 1)}
        scrollEnabled={false}
        allowsFullscreenVideo
        style={{ height }}
      />
    </View>
  );
}
