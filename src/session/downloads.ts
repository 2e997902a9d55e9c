/** Separate file for a lazy import. It keeps the download code out of the initial bundle in browsers. */
export { deleteDownloads } from '@pelloq/transfer/cached-download';
