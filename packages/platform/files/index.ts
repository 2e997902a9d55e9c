import { files } from './files';

export { mimeTypeOf, unknownType } from './mimeTypes';
export { decodePath } from './paths';
export type * from './types';
export { useLoadable } from './useLoadable';

export const {
  cacheDirectory,
  exists,
  getEntry,
  listDirectory,
  readText,
  readBase64,
  digestFile,
  writeText,
  writeBase64,
  makeDirectory,
  moveFile,
  copyFile,
  deleteFile,
  downloadFile,
  downloadInto,
  appendFile,
  toLoadable,
  loadableNow,
} = files;
