export type PickedDocument = { path: string; filename: string; size: number; mime?: string };

export type Documents = {
  /** Copies the chosen document into the cache. Takes MIME types; undefined when the user cancels. */
  pickDocument(mimeTypes?: string[]): Promise<PickedDocument | undefined>;
  /** Shows a local file with what the system has for its type; rejects when that is nothing. */
  openDocument(path: string): Promise<void>;
};
