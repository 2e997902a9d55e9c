export type Links = {
  /** Opens a URL outside of the app. Rejects if no app can open it. */
  openURL(url: string): Promise<void>;
  /**
   * Returns the link that started the app. Call it once per mount of the app: on Android the back key can end the
   * activity while the process keeps running, and the next link starts a new one.
   */
  getInitialLink(): Promise<string | undefined>;
  /** Calls the listener with links that arrive while the app is running. Returns the unsubscribe function. */
  onLink(listener: (url: string) => void): () => void;
};
