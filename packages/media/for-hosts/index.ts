/** Components that only other apps use. This app uses `image-list-picker`. */
export { ImageListPicker2, type ImageListPicker2Props } from './ImageListPicker2';
export { MediaActionSheet, type MediaActionSheetHandle, type MediaActionSheetProps } from './MediaActionSheet';
export { ImageListPicker2ModalProvider, useImageListPicker2ModalContext } from './modalContext';
