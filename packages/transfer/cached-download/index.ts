export { type CachedDownload, downloadToCache } from './downloadToCache';
