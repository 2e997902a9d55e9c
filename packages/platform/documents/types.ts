import type { WebViewSource } from '../webview/types';

export type PickedDocument = { path: string; filename: string; size: number; mime?: string };

export type DocumentsApi = {
  /**
   * Lets the user pick a document and copies it into the cache. `onCopy` is called with the promise of the copy, which
   * can take long for cloud storage. Returns undefined if the user cancels.
   */
  pickDocument(mimeTypes?: string[], onCopy?: (copying: Promise<unknown>) => void): Promise<PickedDocument | undefined>;
  /**
   * Returns a web view source that shows a local file. Only iOS supports this, and not for all file types. Otherwise
   * returns undefined, and `openDocument` has to be used instead.
   */
  getDocumentWebSource(path: string): Promise<WebViewSource | undefined>;
  /** Opens a local file in another app. On iOS the user picks the app from a share sheet. Rejects if there is none. */
  openDocument(path: string): Promise<void>;
};
