export { getFileAbsolutePath, getFileExtension, getFileName } from '../file-path';
export { type FileDownload, type ImageDownload, useFileDownload } from './useFileDownload';
