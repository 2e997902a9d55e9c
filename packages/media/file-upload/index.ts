export { checkUploadFiles } from './checkUploadFiles';
export { useFileUpload } from './useFileUpload';
export { type UploadOneFile, useUploadList } from './useUploadList';
