/** `path` is a "file://" URL. All functions accept plain paths as well. */
export type FileEntry = {
  path: string;
  filename: string;
  type: 'file' | 'directory';
  /** In bytes; 0 for a directory. */
  size: number;
  /** Milliseconds since 1970. */
  lastModified: number;
};

export type DownloadProgress = {
  received: number;
  /** Undefined when the server doesn't announce it. */
  total: number | undefined;
};

export type DownloadOptions = {
  headers?: Record<string, string>;
  onProgress?: (progress: DownloadProgress) => void;
  /** A download that is aborted rejects with the name "AbortError". */
  signal?: AbortSignal;
};

export type UploadFile = { path: string; filename: string; mime?: string };

export type Files = {
  /** Without a slash at its end. */
  cacheDirectory(): string;
  exists(path: string): Promise<boolean>;
  /** Rejects when there is no such file or directory, as all functions below do. */
  getEntry(path: string): Promise<FileEntry>;
  listDirectory(path: string): Promise<FileEntry[]>;
  readText(path: string): Promise<string>;
  readBase64(path: string): Promise<string>;
  /** In lower-case hexadecimal digits. */
  digestFile(path: string, algorithm: 'MD5' | 'SHA-256'): Promise<string>;
  /** Replaces what was there; missing directories on the way are made. */
  writeText(path: string, text: string): Promise<void>;
  writeBase64(path: string, base64: string): Promise<void>;
  makeDirectory(path: string): Promise<void>;
  moveFile(from: string, to: string): Promise<void>;
  copyFile(from: string, to: string): Promise<void>;
  /** Also a directory with all that lies in it. Nothing happens when there is nothing. */
  deleteFile(path: string): Promise<void>;
  /**
   * Fetches an address into a file and replaces what was there, but only with a whole answer: a status outside of
   * 200 to 299, a broken connection or a length other than the announced one rejects and leaves nothing behind.
   */
  downloadFile(url: string, path: string, options?: DownloadOptions): Promise<void>;
  /**
   * The same into a directory, in place of all that was there, and gives the file's path. An iPhone tells by the answer
   * what to call the file, all others by the address; `toName` makes of that a name that is safe.
   */
  downloadInto(
    url: string,
    directory: string,
    toName: (name: string) => string,
    options?: DownloadOptions,
  ): Promise<string>;
  /** Adds a file to a form that is sent to a server. */
  appendFile(form: FormData, field: string, file: UploadFile): Promise<void>;
  /** An address that an image, a video or a link can load. Web addresses stay as they are. */
  toLoadable(path: string): Promise<string>;
  /** The same at once, when it needs no waiting. */
  loadableNow(path: string): string | undefined;
};
