/** Components that this app doesn't use, but other apps built with this package do. Use `image-list-picker` here. */
export { ImageListPicker2, type ImageListPicker2Props } from './ImageListPicker2';
export { MediaActionSheet, type MediaActionSheetHandle, type MediaActionSheetProps } from './MediaActionSheet';
export { ImageListPicker2ModalProvider, useImageListPicker2ModalContext } from './modalContext';
