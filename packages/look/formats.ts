export { getFileImage as getImage } from './file-kind/fileKind';

/** What stands after the last dot, as it is written; all of a name without one. */
export const getFileType = (name: string) => name.slice(name.lastIndexOf('.') + 1) || null;
