/** A file of its own: in a browser, what others import as well isn't there yet when nobody is signed in. */
export { forgetDownloads } from '@pelloq/transfer/cached-download';
