export * from './enums';
export { galleryTypeFromFilename, isPictureOrVideo } from './fileType';
export { formatSizeLimit } from './formatSizeLimit';
export {
  getFileDisplayUri,
  getFileKey,
  isUserPickedPath,
  type PickerFileItem,
  prepareFileForUpload,
} from './pickedFile';
