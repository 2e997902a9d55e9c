import { useApplicationContext } from '@pelloq/application';
import { openURL } from '@pelloq/platform/links';
import { allowsUnencryptedHttp, useWebViewRestart } from '@pelloq/platform/webview';
import { useState } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import { WebViewError } from '../WebViewError';
import { createHtmlPage, isExternalLink } from './page';
import type { HtmlViewProps } from './types';

/**
 * Script that reports the height of the page to the app. The page's content security policy only allows injected
 * scripts like this one. The script runs before the page loads, so that the height is known before all images have
 * loaded. It runs again afterwards, since Android may run the first one too early. Older Android web views only report
 * the height once per run.
 */
const heightScript = `(() => {
  const report = () => ReactNativeWebView.postMessage(String(document.body.offsetHeight));
  const watch = () => window.ResizeObserver ? new ResizeObserver(report).observe(document.body) : report();
  if (document.readyState === 'loading') addEventListener('DOMContentLoaded', watch);
  else watch();
})(); true;`;

export function HtmlView({ html, style }: HtmlViewProps) {
  const { primaryColor } = useApplicationContext();
  const [height, setHeight] = useState(1);
  const life = useWebViewRestart();

  function handleLink(url: string) {
    if (url.startsWith('about:')) return true;
    if (isExternalLink(url)) openURL(url).catch(() => {});
    return false;
  }

  if (life.isOver) return <WebViewError onRetry={life.restart} />;
  return (
    <View style={style}>
      <WebView
        key={life.key}
        source={{ html: createHtmlPage(html, primaryColor, !allowsUnencryptedHttp()) }}
        // Sends all URLs to `handleLink`. By default, the web view passes links that open a new window or aren't on the
        // whitelist to the system.
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) => handleLink(url)}
        setSupportMultipleWindows={false}
        injectedJavaScriptBeforeContentLoaded={heightScript}
        injectedJavaScript={heightScript}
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
