import { files } from './files';

export { getMimeType, unknownMimeType } from './mimeTypes';
export { decodePath } from './paths';
export type * from './types';
export { useFileUrl } from './useFileUrl';

export const {
  cacheDirectory,
  exists,
  getFileEntry,
  listDirectory,
  readTextFile,
  readFileAsBase64,
  digestFile,
  writeTextFile,
  writeBase64File,
  makeDirectory,
  moveFile,
  copyFile,
  deleteFile,
  downloadFile,
  downloadIntoDirectory,
  appendFileToForm,
  getFileUrl,
  getFileUrlSync,
} = files;
