export type Archive = {
  /**
   * Unpacks a zip file into a directory, which is made when it is missing. Rejects when an entry would land outside of
   * it; links in the archive are left out.
   */
  unzip(path: string, directory: string): Promise<void>;
};
