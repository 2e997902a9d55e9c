/** File or directory. `path` is a "file://" URL, but all functions accept plain paths as well. */
export type FileEntry = {
  path: string;
  filename: string;
  type: 'file' | 'directory';
  /** Size in bytes, 0 for a directory. */
  size: number;
  /** Unix time in milliseconds. */
  lastModified: number;
};

export type DownloadProgress = {
  received: number;
  /** Total size in bytes. Undefined if the server doesn't send a Content-Length. */
  total: number | undefined;
};

export type DownloadOptions = {
  headers?: Record<string, string>;
  onProgress?: (progress: DownloadProgress) => void;
  /** Aborts the download, which then rejects with an "AbortError". */
  signal?: AbortSignal;
};

export type UploadFile = { path: string; filename: string; mime?: string };

export type FilesApi = {
  /** Returns the URL of the cache directory, without a trailing slash. */
  cacheDirectory(): string;
  exists(path: string): Promise<boolean>;
  /** Rejects if the file or directory doesn't exist, like all functions that read, move or copy one. */
  getFileEntry(path: string): Promise<FileEntry>;
  listDirectory(path: string): Promise<FileEntry[]>;
  readTextFile(path: string): Promise<string>;
  readFileAsBase64(path: string): Promise<string>;
  /** Returns the file's hash as a lower-case hexadecimal string. */
  digestFile(path: string, algorithm: 'MD5' | 'SHA-256'): Promise<string>;
  /** Writes a file, replacing an existing one and creating missing parent directories. */
  writeTextFile(path: string, text: string): Promise<void>;
  writeBase64File(path: string, base64: string): Promise<void>;
  makeDirectory(path: string): Promise<void>;
  moveFile(from: string, to: string): Promise<void>;
  copyFile(from: string, to: string): Promise<void>;
  /** Deletes a file, or a directory with its content. Does nothing if the path doesn't exist. */
  deleteFile(path: string): Promise<void>;
  /**
   * Downloads a URL to a file, replacing an existing one. Rejects and leaves no file behind if the status isn't 2xx,
   * the connection breaks or the file is incomplete.
   */
  downloadFile(url: string, path: string, options?: DownloadOptions): Promise<void>;
  /**
   * Downloads a URL into a directory, replacing the directory's content, and returns the path of the file. The file
   * name comes from the response on iOS and from the URL elsewhere. `toName` has to convert it to a safe name.
   */
  downloadIntoDirectory(
    url: string,
    directory: string,
    toName: (name: string) => string,
    options?: DownloadOptions,
  ): Promise<string>;
  /** Appends a local file to a multipart form. */
  appendFileToForm(form: FormData, field: string, file: UploadFile): Promise<void>;
  /** Returns a URL for a local path that an image, video or link can load. Web URLs are returned unchanged. */
  getFileUrl(path: string): Promise<string>;
  /** Synchronous variant of `getFileUrl`. Returns undefined if the URL isn't available yet. */
  getFileUrlSync(path: string): string | undefined;
};
