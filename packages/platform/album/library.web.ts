import { chooseFiles } from '../documents/chooseFiles';
import { exists, listDirectory } from '../files';
import { writeBlob } from '../files/blobs';

/** What the user has shown the app of his pictures, and what the app has saved: a page sees no others. */
const directory = 'file:///album';

const listeners = new Set<() => void>();

export function onLibraryChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Each file has a directory of its own, so that it can keep its name. */
export async function addToLibrary(filename: string, content: Blob) {
  const path = `${directory}/${Date.now()}-${crypto.randomUUID()}/${filename}`;
  await writeBlob(path, content);
  for (const listener of [...listeners]) listener();
  return path;
}

/** Oldest first. */
export async function listLibrary() {
  if (!(await exists(directory))) return [];
  const files = await Promise.all((await listDirectory(directory)).map(({ path }) => listDirectory(path)));
  return files.flat().sort((one, other) => one.lastModified - other.lastModified);
}

export async function letAppSeeMore() {
  for (const file of await chooseFiles({ accept: 'image/*,video/*', multiple: true })) {
    await addToLibrary(file.name, file);
  }
}
