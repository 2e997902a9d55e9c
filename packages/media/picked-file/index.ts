export * from './enums';
export { galleryTypeFromFilename, isPictureOrVideo } from './fileType';
export { formatSizeLimit } from './formatSizeLimit';
export {
  getFileDisplayUri,
  getFileKey,
  isUserPickedPath,
  markPickedFileForUpload,
  type PickerFileItem,
} from './pickedFile';
