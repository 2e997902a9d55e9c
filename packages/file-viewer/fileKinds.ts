import { type FileIconName, getFileImage } from '@pelloq/look/file-kind';

// Endings count as they are written: a file that ends in capitals is a document for the phone's own viewer.
export const isImage = (path: string) => /\.(?:png|jpe?g)$/.test(path);

export const isArchive = (path: string) => /\.(?:zip|rar)$/.test(path);

/** The icon of an entry in a list of files. */
export function getImage(isFile: boolean, filename: string): FileIconName {
  if (!isFile) return 'ic_folder';
  return isImage(filename) || /\.(?:zip|rar|pdf|pptx?|xlsx?)$/.test(filename) ? getFileImage(filename) : 'ic_doc';
}
