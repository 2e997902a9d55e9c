export { getFileImage as getImage } from './file-kind/fileKind';

/** Returns the file extension without changing its case. Returns the whole name if it has no dot. */
export const getFileType = (name: string) => name.slice(name.lastIndexOf('.') + 1) || null;
