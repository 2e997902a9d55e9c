export { FileChips } from './FileChips';
export { FileIcon, type FileIconName, type FileIconProps } from './FileIcon';
export { type FileKind, fileKind, getFileImage, isImage, isVideo } from './fileKind';
