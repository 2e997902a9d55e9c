import { readToken } from '@pelloq/http/session';
import { Colors } from '@pelloq/look';
import { exitApp } from '@pelloq/platform/system';
import { Toast } from '@pelloq/ui-kit/toast';
import { WebView, type WebViewScrollEvent } from '@pelloq/webview';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useConfig, useRemoteConfig } from '../config';
import { signOut } from '../session/logout';
import { NoticeBox, NoticeButton } from './NoticeBox';
import { useAuthAgreement } from './useAuthAgreement';

/**
 * Script for the agreement's web page. The user must scroll to the end before they can accept, which is impossible if
 * the whole page fits on the screen. The script reports whether it does. Older Android web views have no
 * ResizeObserver, so there it reports only once.
 */
const reportPageFits = `(() => {
  const report = () => {
    const { scrollHeight, clientHeight } = document.scrollingElement;
    const argument = document.body.innerText.trim() !== '' && scrollHeight <= clientHeight;
    ReactNativeWebView.postMessage(JSON.stringify({ action: 'reportPageFits', argument }));
  };
  if (window.ResizeObserver) new ResizeObserver(report).observe(document.body);
  else report();
})()`;

/**
 * New user agreement, required because another company now operates the platform. The user must scroll to its end
 * before they can accept it.
 */
export function MigrationAgreement({ themeColor }: { themeColor: string }) {
  const { migrationAgreementUrl } = useConfig();
  const { agreement } = useRemoteConfig();
  const { height } = useWindowDimensions();
  const { confirmAuth, checkAuth, setAuthModalVisible } = useAuthAgreement();
  const [progress, setProgress] = useState<'unread' | 'read' | 'confirming'>('unread');
  const [pageFits, setPageFits] = useState(false);
  const canAccept = progress === 'read' || (progress === 'unread' && pageFits);

  function onScroll({ nativeEvent: { contentSize, contentOffset, layoutMeasurement } }: WebViewScrollEvent) {
    const remaining = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (progress === 'unread' && remaining < 100) setProgress('read');
  }

  function refuse() {
    if (readToken()) signOut();
    if (!exitApp()) Toast.info('同意用户协议后才能继续使用');
  }

  async function accept() {
    if (!readToken()) {
      setAuthModalVisible(false);
      return;
    }
    setProgress('confirming');
    try {
      await confirmAuth();
      setAuthModalVisible(false);
      checkAuth();
    } catch (error) {
      Toast.fail(error instanceof Error ? error.message : undefined);
      setProgress('read');
    }
  }

  return (
    <NoticeBox
      title="Pelloq网用户协议"
      buttons={
        <>
          <NoticeButton text="不同意并退出" color={grey} onPress={refuse} />
          <NoticeButton
            text="浏览到底部并同意"
            color={canAccept ? themeColor : grey}
            disabled={!canAccept}
            onPress={accept}
          />
        </>
      }
    >
      <View style={{ height: height * 0.75 - 120 }}>
        <WebView
          source={{ uri: agreement?.bexmontService || migrationAgreementUrl }}
          injectedJavaScript={reportPageFits}
          actions={{ reportPageFits: setPageFits }}
          onScroll={onScroll}
        />
      </View>
    </NoticeBox>
  );
}

const grey = Colors.PlaceholderTextColor;
