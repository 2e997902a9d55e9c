export type Links = {
  /** Opens an address outside of the app; rejects when nothing can open it. */
  openURL(url: string): Promise<void>;
  /** The link that started the app; given once, undefined from then on. */
  getInitialLink(): Promise<string | undefined>;
  /** Links that arrive while the app runs. Returns the function that ends the listening. */
  onLink(listener: (url: string) => void): () => void;
};
