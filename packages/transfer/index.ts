export { type CachedDownload, deleteDownloads, downloadToCache } from './cached-download';
export * from './file-path';
export * from './upload';
