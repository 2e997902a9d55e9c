import { chooseFiles } from '../documents/chooseFiles';
import { exists, listDirectory } from '../files';
import { writeBlobToFile } from '../files/blobs';

/**
 * Directory that simulates the phone's photo library. Contains the pictures that the user has selected for the app and
 * those that the app has saved, since a web page can't read any others.
 */
const directory = 'file:///album';

const listeners = new Set<() => void>();

export function onMediaLibraryChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Stores a file in a new directory, so that files with the same name don't conflict. */
export async function addToMediaLibrary(filename: string, content: Blob) {
  const path = `${directory}/${Date.now()}-${crypto.randomUUID()}/${filename}`;
  await writeBlobToFile(path, content);
  for (const listener of [...listeners]) listener();
  return path;
}

/** Returns the stored pictures and videos, oldest first. */
export async function listMediaLibrary() {
  if (!(await exists(directory))) return [];
  const files = await Promise.all((await listDirectory(directory)).map(({ path }) => listDirectory(path)));
  return files.flat().sort((one, other) => one.lastModified - other.lastModified);
}

export async function addPicturesFromComputer() {
  for (const file of await chooseFiles({ accept: 'image/*,video/*', multiple: true })) {
    await addToMediaLibrary(file.name, file);
  }
}
