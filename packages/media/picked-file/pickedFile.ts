import type { GalleryFileType, UploadStatus } from './enums';

/** File in the list of a picker, such as an attachment of a form. */
export type PickerFileItem = {
  /** Unique within the list, since the same file can be picked twice. */
  key?: string;
  /** Local path of a file that the user has selected or taken. */
  path?: string;
  decodePath?: string;
  /** URL of the uploaded file. */
  url?: string;
  ossKey?: string;
  coverImageUrl?: string;
  type?: GalleryFileType;
  status?: UploadStatus;
  filename?: string;
  /** Original filename, before the picture was compressed. */
  originFileName?: string;
  /** File size in bytes. */
  size?: number;
  width?: number;
  height?: number;
  /** Duration of a video from the album, in seconds. */
  duration?: number;
  /** Duration of a video recorded with the app's camera, in seconds. */
  dur?: number;
  identifier?: string;
  fromCamera?: boolean;
  mime?: string;
  modificationDate?: number | string;
  originFileData?: unknown;
};

const pickedPaths = new Set<string>();

/** Checks whether the user has selected or taken this file since the app was started. */
export const isUserPickedPath = (path: unknown) => typeof path === 'string' && pickedPaths.has(path);

/** Gives a selected file a unique key and marks it for upload. */
export function markPickedFileForUpload<Picked extends PickerFileItem>(picked: Picked) {
  if (picked.path) pickedPaths.add(picked.path);
  const key = `${Math.random()}${picked.path ?? ''}${Date.now()}`;
  return { ...picked, key, status: 'start' as const };
}

/** Returns a file's key. Falls back to its path or URL, because files from a service may have no key. */
export const getFileKey = ({ key, path, url }: PickerFileItem) => key ?? path ?? url ?? '';

/** Returns the path or URL for displaying a file. Prefers the local path, which needs no network. */
export const getFileDisplayUri = ({ path, url }: PickerFileItem) => path || url;
