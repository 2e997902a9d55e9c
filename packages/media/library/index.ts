export { CameraLibrary, videoDuration } from './CameraLibrary';
export { compressImage, compressImageAsync } from './compressImage';
