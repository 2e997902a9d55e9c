export type LinksApi = {
  /** Opens a URL outside of the app. Rejects if no app can open it. */
  openURL(url: string): Promise<void>;
  /**
   * Returns the link that started the app. Call it each time the app mounts: on Android, the back key can close the app
   * while its process keeps running, and another link can open the app again.
   */
  getInitialLink(): Promise<string | undefined>;
  /** Calls the listener with links that arrive while the app is running. Returns the unsubscribe function. */
  onIncomingLink(listener: (url: string) => void): () => void;
};
