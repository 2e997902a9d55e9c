export * from './enums';
export { galleryTypeFromFilename, isPictureOrVideo } from './fileType';
export { addressOf, isPicked, keyOf, type PickerFileItem, toNewFile } from './pickedFile';
export { sizeLimitText } from './sizeLimitText';
