export type ArchiveApi = {
  /**
   * Extracts a zip file into a directory and creates the directory if needed. Rejects if an entry has a path outside
   * the directory. Symbolic links are skipped.
   */
  unzip(path: string, directory: string): Promise<void>;
};
