export { ImageListPicker, type ImageListPickerHandle, type ImageListPickerProps } from './ImageListPicker';
export { InputImageView, type InputImageViewHandle, type InputImageViewProps } from './InputImageView';
export type { CustomUpload } from './useAutoUpload';
