import type { GalleryFileType, UploadStatus } from './enums';

/** One file in a picker's list, which belongs to the screen that shows the picker. */
export type PickerFileItem = {
  /** Tells the files of one list apart: the same file may be picked twice. */
  key?: string;
  /** Local address of a picked or shot file. */
  path?: string;
  decodePath?: string;
  /** Address of the stored file. */
  url?: string;
  ossKey?: string;
  coverImageUrl?: string;
  type?: GalleryFileType;
  status?: UploadStatus;
  filename?: string;
  /** The name before a picture was compressed. */
  originFileName?: string;
  /** In bytes. */
  size?: number;
  width?: number;
  height?: number;
  /** Length of a video from the album, in seconds. */
  duration?: number;
  /** Length of a recording, in seconds. */
  dur?: number;
  identifier?: string;
  fromCamera?: boolean;
  mime?: string;
  modificationDate?: number | string;
  originFileData?: unknown;
};

const pickedPaths = new Set<string>();

/** Whether the user has picked or shot the file since the app was started. */
export const isPicked = (path: unknown) => typeof path === 'string' && pickedPaths.has(path);

/** A file that was just picked and waits to be uploaded. */
export function toNewFile<Picked extends PickerFileItem>(picked: Picked) {
  if (picked.path) pickedPaths.add(picked.path);
  const key = `${Math.random()}${picked.path ?? ''}${Date.now()}`;
  return { ...picked, key, status: 'start' as const };
}

/** Lists of stored files don't always bring keys along. */
export const keyOf = ({ key, path, url }: PickerFileItem) => key ?? path ?? url ?? '';

/** The address to show a file from: the local one needs no network. */
export const addressOf = ({ path, url }: PickerFileItem) => path || url;
