export { type CachedDownload, downloadToCache, forgetDownloads } from './cached-download';
export * from './file-path';
export * from './upload';
