import { useIsVisible } from '@pelloq/hooks';
import { getUserFacingErrorMessage } from '@pelloq/http/core';
import type { FileEntry } from '@pelloq/platform/files';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getArchiveContentDirectory, showUnsupportedArchiveAlert } from './archives';
import { type DirectorySortOrder, getDirectorySize, listDirectoryEntries, sortDirectoryEntries } from './directories';
import { download, isRemoteUrl } from './download';
import { isArchive } from './fileKinds';

export type DirectoryListingOptions = {
  /** Path of a directory or archive, or the URL of an archive. */
  entryUri?: string;
  calculateDirectorySize?: boolean;
  sortBy?: DirectorySortOrder;
  /** Called with the local path after a remote `entryUri` has been downloaded. */
  onDownloaded?: (path: string) => void;
};

/** "opening" while a directory is being opened, which may include a download. */
type Status = 'opening' | 'opened' | { failure: string };

const none: FileEntry[] = [];

/** Loads the files of a directory and navigates between directories with `push` and `pop`. */
export function useDirectoryListing({
  entryUri,
  calculateDirectorySize = false,
  sortBy = 'name',
  onDownloaded,
}: DirectoryListingOptions) {
  const [status, setStatus] = useState<Status>('opened');
  const [visited, setVisited] = useState<string[]>([]);
  const [listed, setListed] = useState<{ directory?: string; files: FileEntry[] }>({ files: none });
  const [counts, setCounts] = useState<Record<string, number>>({});
  const [sizes, setSizes] = useState<Record<string, number>>({});
  const knownSizes = useRef(new Map<string, number>());
  const directory = visited.at(-1);

  const fail = (failure: unknown) => setStatus({ failure: getUserFacingErrorMessage(failure) });

  async function resolveDirectory(path: string) {
    if (!isRemoteUrl(path)) return isArchive(path) ? getArchiveContentDirectory(path) : path;
    const copy = await download(path);
    onDownloaded?.(copy);
    return isArchive(copy) ? getArchiveContentDirectory(copy) : copy;
  }

  async function push(path: string) {
    setStatus('opening');
    try {
      const next = await resolveDirectory(path);
      setVisited(before => [...before, next]);
      setStatus('opened');
    } catch (failure) {
      fail(failure);
    }
  }

  const enter = useEffectEvent(() => {
    if (entryUri) push(entryUri);
  });
  useEffect(() => enter(), []);

  const list = useEffectEvent(async (requested: string, isCurrent: () => boolean) => {
    try {
      const files = sortDirectoryEntries(await listDirectoryEntries(requested), sortBy);
      if (!isCurrent()) return;
      setListed({ directory: requested, files });

      const directories = files.filter(({ type }) => type === 'directory').map(({ path }) => path);
      const measureEach = async (measure: (path: string) => Promise<number>) =>
        Object.fromEntries(await Promise.all(directories.map(async path => [path, await measure(path)] as const)));
      const newCounts = await measureEach(async path => (await listDirectoryEntries(path)).length);
      setCounts(before => ({ ...before, ...newCounts }));
      if (!calculateDirectorySize) return;
      const newSizes = await measureEach(path => getDirectorySize(path, knownSizes.current));
      setSizes(before => ({ ...before, ...newSizes }));
    } catch (failure) {
      if (!isCurrent()) return;
      setListed({ directory: requested, files: none });
      fail(failure);
    }
  });
  useEffect(() => {
    if (directory === undefined) return;
    let isCurrent = true;
    list(directory, () => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [directory]);

  // Tells the user that archives can't be unpacked. If the user has left the screen during the download, the alert
  // waits until the screen is visible again.
  const isInSight = useIsVisible();
  const explain = useEffectEvent((shown: string) => void showUnsupportedArchiveAlert(shown).catch(fail));
  useEffect(() => {
    if (directory !== undefined && isInSight) explain(directory);
  }, [directory, isInSight]);

  const isLoaded = status === 'opened' && listed.directory === directory;
  const failure = typeof status === 'object' ? status.failure : undefined;
  return {
    files: isLoaded ? listed.files : none,
    isLoading: !isLoaded && failure === undefined,
    failure,
    counts,
    sizes,
    push,
    /** Clears an error message or goes back to the previous directory. Returns false if neither is possible. */
    pop() {
      if (failure !== undefined) setStatus('opened');
      else if (visited.length > 1) setVisited(visited.slice(0, -1));
      else return false;
      return true;
    },
  };
}
