/*
 * Opens a local document in an overlay, as a web page with a share button. Closing takes two
 * steps: a close request only turns `isVisible` off, and the overlay entry stays mounted until
 * `PreviewWindow` calls `onClosed`.
 */
import { openDocument } from '@pelloq/platform/documents';
import { WebView, type WebViewSource } from '@pelloq/platform/webview';
import { Overlay } from '@pelloq/ui-kit/overlay';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PreviewWindow } from './preview/PreviewWindow';

type ShownDocument = {
  path: string;
  title: string;
  /** What a web view shows of it. */
  page: WebViewSource;
};

/** Shows a local document in the app, from anywhere. */
export function showDocument(document: ShownDocument) {
  // The callback reads `key` when it is called, so it must not run before `Overlay.show` has
  // returned.
  const key = Overlay.show(<DocumentWindow {...document} onClosed={() => Overlay.hide(key)} />);
}

function DocumentWindow({ path, title, page, onClosed }: ShownDocument & { onClosed: () => void }) {
  const [isVisible, setIsVisible] = useState(true);
  // A rejection ends here as a toast, so `share` itself doesn't reject.
  const share = () => openDocument(path).catch(({ message }: Error) => Toast.fail(message));

  return (
    <PreviewWindow
      title={title}
      isVisible={isVisible}
      onRequestClose={() => setIsVisible(false)}
      onClosed={onClosed}
      action={{ title: '分享', onPress: share }}
    >
      <WebView source={page} style={styles.page} />
    </PreviewWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
