import { exists, type FileEntry, listDirectory } from '@pelloq/platform/files';

/** Sort order: "name", "size", or any other string for the modification time. */
export type DirectorySortOrder = 'name' | 'size' | (string & {});

const orders: Record<string, (a: FileEntry, b: FileEntry) => number> = {
  name: (a, b) => a.filename.localeCompare(b.filename),
  size: (a, b) => a.size - b.size,
};
const byTime = (a: FileEntry, b: FileEntry) => a.lastModified - b.lastModified;

export function sortDirectoryEntries(entries: FileEntry[], sortBy: DirectorySortOrder) {
  const order = orders[sortBy] ?? byTime;
  const directoriesFirst = ({ type }: FileEntry) => (type === 'directory' ? 0 : 1);
  return [...entries].sort((a, b) => directoriesFirst(a) - directoriesFirst(b) || order(a, b));
}

/** Lists the entries of a directory. Returns an empty list if it doesn't exist. */
export const listDirectoryEntries = async (directory: string) =>
  (await exists(directory)) ? listDirectory(directory) : [];

/** Returns the size of a directory including its subdirectories. `cache` keeps the sizes by path. */
export async function getDirectorySize(directory: string, cache: Map<string, number>): Promise<number> {
  const cachedSize = cache.get(directory);
  if (cachedSize !== undefined) return cachedSize;

  const sizes = (await listDirectoryEntries(directory)).map(({ type, path, size }) =>
    type === 'directory' ? getDirectorySize(path, cache) : size,
  );
  const total = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  cache.set(directory, total);
  return total;
}
