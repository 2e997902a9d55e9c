export type PickedDocument = { path: string; filename: string; size: number; mime?: string };

export type Documents = {
  /**
   * Copies the chosen document into the cache, and tells `onCopy` of it: from a cloud that can take long. Takes MIME
   * types; undefined when the user cancels.
   */
  pickDocument(mimeTypes?: string[], onCopy?: (copying: Promise<unknown>) => void): Promise<PickedDocument | undefined>;
  /** Shows a local file with what the system has for its type; rejects when that is nothing. */
  openDocument(path: string): Promise<void>;
};
