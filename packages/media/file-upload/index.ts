export { checkUploadFiles } from './checkUploadFiles';
export { useFileUpload } from './useFileUpload';
export { type SendFile, useUploadList } from './useUploadList';
