import type { WebViewSource } from '../webview/types';

export type PickedDocument = { path: string; filename: string; size: number; mime?: string };

export type Documents = {
  /**
   * Copies the chosen document into the cache, and tells `onCopy` of it: from a cloud that can take long. Takes MIME
   * types; undefined when the user cancels.
   */
  pickDocument(mimeTypes?: string[], onCopy?: (copying: Promise<unknown>) => void): Promise<PickedDocument | undefined>;
  /**
   * What a web view shows of a local file. Undefined where the system has something better, and for kinds that no web
   * view knows: these are for `openDocument`.
   */
  documentPage(path: string): Promise<WebViewSource | undefined>;
  /** Hands a local file to what the system has for its type, on iOS to the apps that take it; rejects without any. */
  openDocument(path: string): Promise<void>;
};
