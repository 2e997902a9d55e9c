export { type AppUpload, useUploadFile } from './useUploadFile';
