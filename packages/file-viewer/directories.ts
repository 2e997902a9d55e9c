import { exists, type FileEntry, listDirectory } from '@pelloq/platform/files';

/** "name", "size", or anything else for the time of the last change. */
export type SortBy = 'name' | 'size' | (string & {});

const orders: Record<string, (a: FileEntry, b: FileEntry) => number> = {
  name: (a, b) => a.filename.localeCompare(b.filename),
  size: (a, b) => a.size - b.size,
};
const byTime = (a: FileEntry, b: FileEntry) => a.lastModified - b.lastModified;

export function sortEntries(entries: FileEntry[], sortBy: SortBy) {
  const order = orders[sortBy] ?? byTime;
  const rank = ({ type }: FileEntry) => (type === 'directory' ? 0 : 1);
  return [...entries].sort((a, b) => rank(a) - rank(b) || order(a, b));
}

/** A directory that doesn't exist is empty. */
export const entriesOf = async (directory: string) => ((await exists(directory)) ? listDirectory(directory) : []);

/** The size of all files below a directory. `known` holds what was added up before, and gets what is added up now. */
export async function totalSize(directory: string, known: Map<string, number>): Promise<number> {
  const before = known.get(directory);
  if (before !== undefined) return before;

  const sizes = (await entriesOf(directory)).map(({ type, path, size }) =>
    type === 'directory' ? totalSize(path, known) : size,
  );
  const total = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  known.set(directory, total);
  return total;
}
