export { FileIcon, type FileIconName, type FileIconProps } from './FileIcon';
export { FileLinkRow } from './FileLinkRow';
export { type FileKind, getFileImage, getFileKind, isImage, isVideo } from './fileKind';
