/*
 * Shows a web page inside the app and connects it to the app's navigation, file viewer and share
 * sheet. The history hook decides whether going back moves within the page or closes the screen,
 * and its `leave` is passed to the bridge so that the page can close the screen too. The bridge
 * holds the state that the page changes, such as title and loading spinner, and this component
 * renders it. URLs that the web view can't open go to the browser instead, and the screen closes.
 */
import { DirectoryViewerModal } from '@pelloq/file-viewer';
import { reloadRecords } from '@pelloq/http';
import { useToken } from '@pelloq/http/session';
import { Colors } from '@pelloq/look';
import { PrimaryLoading } from '@pelloq/look/loading';
import { IsURL } from '@pelloq/look/text';
import { openURL } from '@pelloq/platform/links';
import { getOS } from '@pelloq/platform/system';
import { canOpenInWebView } from '@pelloq/platform/webview';
import { ShareView, type ShareViewReference } from '@pelloq/share';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { WebView, type WebViewReference } from '@pelloq/webview';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RootScreenProps } from '../routes';
import { appendUnencodedParameters, isHttpUrl } from './pageUrl';
import { useWebPageBridge } from './useWebPageBridge';
import { useWebPageHistory } from './useWebPageHistory';

/** Partner websites recognize the app's web view by this user agent. */
const userAgent = 'vozavuroduzedudu/1 CFNetwork/1333.0.4 Darwin/21.3.0';

export function WebViewScreen({ navigation, route }: RootScreenProps<'WebViewScreen'>) {
  // `webviewInitOpt` is spread last onto the web view, so a route can replace the props set before
  // it.
  const { url, paramList, webviewInitOpt, navigationOpt } = route.params;
  const webView = useRef<WebViewReference>(null);
  const shareView = useRef<ShareViewReference>(null);
  const { followPage, leave } = useWebPageHistory(navigation, webView);
  const bridge = useWebPageBridge({ navigation, route, leave, shareView });
  const { title, setTitle } = bridge;
  const { token } = useToken();
  const { pageInsets, paddingBottom } = usePageInsets();
  const cookies = [
    { name: 'x-pelloq-auth-token', value: token?.accToken },
    { name: 'ismerridansupplierApp', value: '1' },
    { name: 'areaInsets', value: JSON.stringify(pageInsets) },
  ];

  // `title` comes after `navigationOpt`, so the title reported by the page wins over one in the
  // route's options.
  useLayoutEffect(() => navigation.setOptions({ ...navigationOpt, title }), [navigation, navigationOpt, title]);

  // An effect event reads the current `url` without making the listener below subscribe again when
  // it changes. The optional calls cover the time when no web view is mounted.
  const sendFocusEvent = useEffectEvent(() => webView.current?.messagerInstance()?.send('focus', [url]));
  useEffect(() => navigation.addListener('focus', () => sendFocusEvent()), [navigation]);

  // Reloads the lists when the page closes, because the user may have changed orders or to-dos on it.
  useEffect(() => reloadRecords, []);

  const fullUrl = appendUnencodedParameters(url, paramList);
  const opensInBrowser = isHttpUrl(url) && !canOpenInWebView(url);
  // Leaves without waiting for the browser, and ignores a failure to open it, since the screen has
  // no page to show either way.
  const openInBrowser = useEffectEvent(() => {
    openURL(fullUrl).catch(() => {});
    leave();
  });
  useEffect(() => {
    if (opensInBrowser) openInBrowser();
  }, [opensInBrowser]);

  // These returns have to stay below all hooks, because React requires the same hooks in every
  // render.
  if (!isHttpUrl(url)) return <EmptyView title="URL无效" />;
  if (opensInBrowser) return <EmptyView title="网页已在浏览器中打开" />;
  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <WebView
        ref={webView}
        source={{ uri: fullUrl, headers: { 'Cache-Control': 'no-cache' } }}
        userAgent={userAgent}
        cookies={cookies}
        actions={bridge.actions}
        visibleProgress={bridge.showsProgress}
        loadingProgressColor={Colors.PrimaryColor}
        thirdPartyCookiesEnabled
        sharedCookiesEnabled
        allowsProtectedMedia
        onTitleChanged={found => found && !IsURL(found) && setTitle(found)}
        onLoadStart={bridge.endLoading}
        onPageChange={page => {
          // Both need each page change: `followPage` updates whether back stays within the page,
          // and `followOrigin` shows the header again once the page's origin differs from the one
          // that hid it.
          followPage(page);
          bridge.followOrigin(page);
        }}
        onMessage={bridge.runOwnPageAction}
        onDownload={bridge.openDownload}
        {...webviewInitOpt}
      />
      <ShareView ref={shareView} />
      {bridge.isBusy && <PrimaryLoading />}
      <DirectoryViewerModal
        visible={bridge.archive !== undefined}
        entryUri={bridge.archive}
        onRequestClose={bridge.closeArchive}
      />
    </View>
  );
}

/**
 * Ends the page above Android's navigation bar, which would block presses on buttons below it. The home indicator of
 * iPhones lets presses through.
 */
function usePageInsets() {
  const { top, right, bottom, left } = useSafeAreaInsets();
  const paddingBottom = getOS() === 'android' ? bottom : 0;
  // Gives the page only the part of the bottom inset that the padding doesn't cover. With a bottom
  // inset of 24, Android gets a padding of 24 and reports 0 to the page, while iOS gets no padding
  // and reports 24.
  return { paddingBottom, pageInsets: { top, right, bottom: bottom - paddingBottom, left } };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
});
