import type { FileIconName } from './FileIcon';

export type FileKind = 'picture' | 'gif' | 'archive' | 'pdf' | 'slides' | 'sheet' | 'document';

const kinds: Record<string, FileKind> = {
  png: 'picture',
  jpg: 'picture',
  jpeg: 'picture',
  gif: 'gif',
  zip: 'archive',
  rar: 'archive',
  pdf: 'pdf',
  ppt: 'slides',
  pptx: 'slides',
  xls: 'sheet',
  xlsx: 'sheet',
};

/** Returns the kind of a file by its extension, ignoring case. Returns "document" for unknown extensions. */
export function getFileKind(name?: string): FileKind {
  const extension = name?.match(/\.([^.]+)$/)?.[1].toLowerCase() ?? '';
  return Object.hasOwn(kinds, extension) ? kinds[extension] : 'document';
}

const images: Record<FileKind, FileIconName> = {
  picture: 'ic_jpg',
  gif: 'ic_jpg',
  archive: 'ic_rar',
  pdf: 'ic_pdf',
  slides: 'ic_ppt',
  sheet: 'ic_xls',
  document: 'ic_doc',
};

/** Returns the name of the `FileIcon` for a file. */
export const getFileImage = (fileName?: string) => images[getFileKind(fileName)];

const imageExtensions = /(?:svgz?|pjp|png|ico|avif|tiff?|jfif|xbm|p?jpeg|webp|jpg|bmp|gif)$/;
const videoExtensions = /\.(?:mp4|mov|avi|rmvb|wmv|3gp|mkv|flv|f4v|m4v|m3u8|ts)$/;

export const isImage = (name: string) => imageExtensions.test(name);
export const isVideo = (name: string) => videoExtensions.test(name);
