export type Links = {
  /** Opens an address outside of the app; rejects when nothing can open it. */
  openURL(url: string): Promise<void>;
  /**
   * The link that opened the app's window, to be asked for once in its life: on Android the back key ends the window, and
   * the next link opens another one.
   */
  getInitialLink(): Promise<string | undefined>;
  /** Links that arrive while the app runs. Returns the function that ends the listening. */
  onLink(listener: (url: string) => void): () => void;
};
