import { type FileIconName, getFileImage } from '@pelloq/look/file-kind';

// Case-sensitive: "A.JPG" isn't opened in the app's gallery, but like a document.
export const isImage = (path: string) => /\.(?:png|jpe?g)$/.test(path);

export const isArchive = (path: string) => /\.(?:zip|rar)$/.test(path);

/** Returns the icon name for a file or directory in a list. */
export function getImage(isFile: boolean, filename: string): FileIconName {
  if (!isFile) return 'ic_folder';
  return isImage(filename) || /\.(?:zip|rar|pdf|pptx?|xlsx?)$/.test(filename) ? getFileImage(filename) : 'ic_doc';
}
