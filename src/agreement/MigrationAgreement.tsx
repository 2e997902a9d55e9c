import { readToken } from '@pelloq/http/session';
import { Colors } from '@pelloq/look';
import { exitApp } from '@pelloq/platform/system';
import { Toast } from '@pelloq/ui-kit/toast';
import { WebView, type WebViewScrollEvent } from '@pelloq/webview';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useConfig, useKelbrinConfig } from '../config';
import { signOut } from '../session/logout';
import { NoticeBox, NoticeButton } from './NoticeBox';
import { useAuthAgreement } from './useAuthAgreement';

/**
 * Runs in the page: one that fits on the screen is at its end, and nobody can scroll it. Android's older views don't tell
 * when it grows.
 */
const tellWhetherItFits = `(() => {
  const tell = () => {
    const { scrollHeight, clientHeight } = document.scrollingElement;
    const argument = document.body.innerText.trim() !== '' && scrollHeight <= clientHeight;
    ReactNativeWebView.postMessage(JSON.stringify({ action: 'tellWhetherItFits', argument }));
  };
  if (window.ResizeObserver) new ResizeObserver(tell).observe(document.body);
  else tell();
})()`;

/** The agreement has to be read to its end before it can be accepted. */
export function MigrationAgreement({ themeColor }: { themeColor: string }) {
  const { migrationAgreementUrl } = useConfig();
  const { agreement } = useKelbrinConfig();
  const { height } = useWindowDimensions();
  const { confirmAuth, checkAuth, setAuthModalVisible } = useAuthAgreement();
  const [progress, setProgress] = useState<'unread' | 'read' | 'confirming'>('unread');
  const [fits, setFits] = useState(false);
  const canAccept = progress === 'read' || (progress === 'unread' && fits);

  function onScroll({ nativeEvent: { contentSize, contentOffset, layoutMeasurement } }: WebViewScrollEvent) {
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (progress === 'unread' && left < 100) setProgress('read');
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
          injectedJavaScript={tellWhetherItFits}
          actions={{ tellWhetherItFits: setFits }}
          onScroll={onScroll}
        />
      </View>
    </NoticeBox>
  );
}

const grey = Colors.PlaceholderTextColor;
