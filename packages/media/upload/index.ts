export { UploadErrorCode, uploadFile, type UploadRequest, type UploadResult, type UploadedFile } from './uploadFile';
