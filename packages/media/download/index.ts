export { getFileAbsolutePath, getFileExtension, getFileName } from '@pelloq/transfer/file-path';
export { type FileDownload, type ImageDownload, useFileDownload } from './useFileDownload';
