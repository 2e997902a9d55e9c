export type Clipboard = {
  copyText(text: string): Promise<void>;
  /** Empty when there is no text to paste, or when the user keeps it from the app. */
  pasteText(): Promise<string>;
};
