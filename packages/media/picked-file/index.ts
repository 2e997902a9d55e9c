export * from './enums';
export { galleryTypeFromFilename, isPictureOrVideo } from './fileType';
export { formatSizeLimit } from './formatSizeLimit';
export { createPickedFile, getFileDisplayUri, getFileKey, isUserPickedPath, type PickerFileItem } from './pickedFile';
