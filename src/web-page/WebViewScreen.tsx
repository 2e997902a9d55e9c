import { DirectoryViewerModal } from '@pelloq/file-viewer';
import { reloadRecords } from '@pelloq/http';
import { useToken } from '@pelloq/http/session';
import { Colors } from '@pelloq/look';
import { PrimaryLoading } from '@pelloq/look/loading';
import { IsURL } from '@pelloq/look/text';
import { openURL } from '@pelloq/platform/links';
import { getOS } from '@pelloq/platform/system';
import { isShowable } from '@pelloq/platform/webview';
import { ShareView, type ShareViewReference } from '@pelloq/share';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { WebView, type WebViewReference } from '@pelloq/webview';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RootScreenProps } from '../routes';
import { isWebAddress, pageAddress } from './pageAddress';
import { usePageBridge } from './usePageBridge';
import { usePageHistory } from './usePageHistory';

/** Partners tell the app's web view by it. */
const userAgent = 'vozavuroduzedudu/1 CFNetwork/1333.0.4 Darwin/21.3.0';

export function WebViewScreen({ navigation, route }: RootScreenProps<'WebViewScreen'>) {
  const { url, paramList, webviewInitOpt, navigationOpt } = route.params;
  const webView = useRef<WebViewReference>(null);
  const shareView = useRef<ShareViewReference>(null);
  const { followPage, leave } = usePageHistory(navigation, webView);
  const bridge = usePageBridge({ navigation, route, leave, shareView });
  const { title, setTitle } = bridge;
  const { token } = useToken();
  const { pageInsets, paddingBottom } = usePageInsets();
  const cookies = [
    { name: 'x-pelloq-auth-token', value: token?.accToken },
    { name: 'ismerridansupplierApp', value: '1' },
    { name: 'areaInsets', value: JSON.stringify(pageInsets) },
  ];

  useLayoutEffect(() => navigation.setOptions({ ...navigationOpt, title }), [navigation, navigationOpt, title]);

  const tellFocus = useEffectEvent(() => webView.current?.messagerInstance()?.send('focus', [url]));
  useEffect(() => navigation.addListener('focus', () => tellFocus()), [navigation]);

  // Many pages are a partner's, where orders and to-dos are answered.
  useEffect(() => reloadRecords, []);

  const address = pageAddress(url, paramList);
  const isOutside = isWebAddress(url) && !isShowable(url);
  const openOutside = useEffectEvent(() => {
    openURL(address).catch(() => {});
    leave();
  });
  useEffect(() => {
    if (isOutside) openOutside();
  }, [isOutside]);

  if (!isWebAddress(url)) return <EmptyView title="URL无效" />;
  if (isOutside) return <EmptyView title="网页已在浏览器中打开" />;
  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <WebView
        ref={webView}
        source={{ uri: address, headers: { 'Cache-Control': 'no-cache' } }}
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

/** Android's bar takes presses, so that a button below it would be lost. An iPhone's line lets them through. */
function usePageInsets() {
  const { top, right, bottom, left } = useSafeAreaInsets();
  const paddingBottom = getOS() === 'android' ? bottom : 0;
  return { paddingBottom, pageInsets: { top, right, bottom: bottom - paddingBottom, left } };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
});
