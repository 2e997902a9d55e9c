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

/** The kind that a file's name tells by its ending, in capitals or not; anything unknown counts as a document. */
export function fileKind(name?: string): FileKind {
  const ending = name?.match(/\.([^.]+)$/)?.[1].toLowerCase() ?? '';
  return Object.hasOwn(kinds, ending) ? kinds[ending] : 'document';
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

/** The name of the `FileIcon` for a file. */
export const getFileImage = (fileName?: string) => images[fileKind(fileName)];

const imageEndings = /(?:svgz?|pjp|png|ico|avif|tiff?|jfif|xbm|p?jpeg|webp|jpg|bmp|gif)$/;
const videoEndings = /\.(?:mp4|mov|avi|rmvb|wmv|3gp|mkv|flv|f4v|m4v|m3u8|ts)$/;

export const isImage = (name: string) => imageEndings.test(name);
export const isVideo = (name: string) => videoEndings.test(name);
