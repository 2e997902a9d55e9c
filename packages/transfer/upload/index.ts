export { UploadErrorCode, type UploadedFile, type UploadRequest, type UploadResult, uploadFile } from './uploadFile';
