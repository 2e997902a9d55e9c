import { useApplicationContext } from '@pelloq/application';
import { Colors } from '@pelloq/business/look';
import { Icon } from '@pelloq/ui-kit/icon';
import { SheetWindow } from '@pelloq/ui-kit/modal';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { WebView, type WebViewReference } from '@pelloq/webview';
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PreviewErrorView } from './PreviewErrorView';
import { type PreviewedFile, viewerAddress } from './viewerAddress';

export type PreviewModalProps = PreviewedFile & {
  fileTitle?: string;
  isVisible: boolean;
  onRequestClose: () => void;
  loadingProgressColor?: string;
  modalStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

type PreviewSettings = {
  common: { prewFileHost: string };
  /** The file viewer of each file host that has one of its own, by host name. */
  filePreviewViewers?: Record<string, string>;
};

/** Shows a remote file over the whole screen, drawn by the platform's file viewer. */
export function PreviewModal({
  fileTitle,
  isVisible,
  onRequestClose,
  loadingProgressColor,
  modalStyle,
  containerStyle,
  ...file
}: PreviewModalProps) {
  const settings: PreviewSettings = useApplicationContext().config;
  const { top } = useSafeAreaInsets();
  const webView = useRef<WebViewReference>(null);
  const [showsProgress, setShowsProgress] = useState(true);

  return (
    <SheetWindow
      aria-label={fileTitle || '文件预览'}
      visible={isVisible}
      openTime={500}
      closeTime={300}
      onBackPress={onRequestClose}
      style={[styles.modal, { paddingTop: top }, modalStyle]}
    >
      <View style={[styles.container, containerStyle]}>
        <View style={styles.header}>
          <Text style={styles.title} numberOfLines={1}>
            {fileTitle || '文件预览'}
          </Text>
          <Touchable aria-label="关闭" style={styles.close} onPress={onRequestClose}>
            <Icon name="icnavigation_close" size={22} color={Colors.PrimaryFontColor} />
          </Touchable>
        </View>
        <WebView
          ref={webView}
          source={{ uri: viewerAddress(file, settings.filePreviewViewers) }}
          actions={{ visibleWebProgress: setShowsProgress }}
          visibleProgress={showsProgress}
          loadingProgressColor={loadingProgressColor}
          thirdPartyCookiesEnabled
          sharedCookiesEnabled
          renderError={() => <PreviewErrorView onRetry={() => webView.current?.reload()} />}
        />
      </View>
    </SheetWindow>
  );
}

const styles = StyleSheet.create({
  modal: { top: 0, backgroundColor: Colors.White },
  container: { flex: 1 },
  header: { height: 50, paddingHorizontal: 62, justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.PrimaryFontColor, textAlign: 'center' },
  close: { position: 'absolute', top: 0, bottom: 0, left: 0, paddingHorizontal: 20, justifyContent: 'center' },
});
