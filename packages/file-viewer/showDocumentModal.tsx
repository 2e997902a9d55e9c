/*
 * Puts a document's web page into an overlay entry that manages its own visibility, so callers
 * hold no state and get no handle for closing it. The title bar's action passes the file at `path`
 * to `openDocument`, whereas the web view reads `page`.
 */
import { openDocument } from '@pelloq/platform/documents';
import { WebView, type WebViewSource } from '@pelloq/platform/webview';
import { Overlay } from '@pelloq/ui-kit/overlay';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FullScreenPreview } from './preview/FullScreenPreview';

type ShownDocument = {
  path: string;
  title: string;
  /** Source for the web view that displays the document. */
  page: WebViewSource;
};

/** Displays a local document in a full-screen modal. Can be called from outside components. */
export function showDocumentModal(document: ShownDocument) {
  // `key` identifies this entry, so closing one document leaves others that were opened by
  // separate calls.
  const key = Overlay.show(<DocumentModal {...document} onClosed={() => Overlay.hide(key)} />);
}

function DocumentModal({ path, title, page, onClosed }: ShownDocument & { onClosed: () => void }) {
  // Starts as true because mounting means showing. Setting it to false doesn't unmount the
  // component; that is left to `onClosed`.
  const [isVisible, setIsVisible] = useState(true);
  const share = () => openDocument(path).catch(({ message }: Error) => Toast.fail(message));

  return (
    <FullScreenPreview
      title={title}
      isVisible={isVisible}
      onRequestClose={() => setIsVisible(false)}
      onClosed={onClosed}
      action={{ title: '分享', onPress: share }}
    >
      <WebView source={page} style={styles.page} />
    </FullScreenPreview>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
