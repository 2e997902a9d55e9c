export { type CachedDownload, downloadToCache } from './cached-download';
export * from './file-path';
export * from './upload';
