/*
 * Turns the file's props and the app's settings into the URL of a preview page, and loads that
 * page in a web view inside `FullScreenPreview`. If loading fails, the web view renders an error
 * view whose button reloads it through the ref.
 */
import { useApplicationContext } from '@pelloq/application';
import { WebView, type WebViewReference } from '@pelloq/webview';
import { useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { FullScreenPreview } from './FullScreenPreview';
import { getFilePreviewUrl, type PreviewedFile } from './getFilePreviewUrl';
import { PreviewErrorView } from './PreviewErrorView';

export type PreviewModalProps = PreviewedFile & {
  /**
   * An empty string is passed on as undefined, so that the default title of `FullScreenPreview`
   * applies.
   */
  fileTitle?: string;
  isVisible: boolean;
  onRequestClose: () => void;
  loadingProgressColor?: string;
  modalStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * The part of the app's configuration that matters for previews. Without `filePreviewViewers`,
 * `getFilePreviewUrl` receives undefined.
 */
type PreviewSettings = {
  common: { prewFileHost: string };
  /** Base URLs to use instead of `fileHost`, by the host name of `fileHost`. */
  filePreviewViewers?: Record<string, string>;
};

/** Full-screen preview of a remote file. The platform's file viewer renders it as a web page. */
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
  // Null until the web view has mounted, hence the optional call when retrying.
  const webView = useRef<WebViewReference>(null);
  // Starts as true so that the first load shows its progress. After that, the `visibleWebProgress`
  // action of the web view decides.
  const [showsProgress, setShowsProgress] = useState(true);

  return (
    <FullScreenPreview
      title={fileTitle || undefined}
      isVisible={isVisible}
      onRequestClose={onRequestClose}
      style={modalStyle}
      containerStyle={containerStyle}
    >
      <WebView
        ref={webView}
        source={{ uri: getFilePreviewUrl(file, settings.filePreviewViewers) }}
        actions={{ visibleWebProgress: setShowsProgress }}
        visibleProgress={showsProgress}
        loadingProgressColor={loadingProgressColor}
        thirdPartyCookiesEnabled
        sharedCookiesEnabled
        renderError={() => <PreviewErrorView onRetry={() => webView.current?.reload()} />}
      />
    </FullScreenPreview>
  );
}
