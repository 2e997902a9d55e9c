import { useInSight } from '@pelloq/hooks';
import { messageOf } from '@pelloq/http/core';
import type { FileEntry } from '@pelloq/platform/files';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { directoryOfArchive, explainDirectory } from './archives';
import { entriesOf, type SortBy, sortEntries, totalSize } from './directories';
import { download, isRemote } from './download';
import { isArchive } from './fileKinds';

export type DirectoryListingOptions = {
  /** A directory, an archive, or the address of an archive. */
  entryUri?: string;
  calculateDirectorySize?: boolean;
  sortBy?: SortBy;
  /** Told the local path of a remote `entryUri`. */
  onDownloaded?: (path: string) => void;
};

/** "seeking": on the way to a directory, which may have to be fetched first. */
type Status = 'seeking' | 'arrived' | { failure: string };

const none: FileEntry[] = [];

/** Walks through local directories. */
export function useDirectoryListing({
  entryUri,
  calculateDirectorySize = false,
  sortBy = 'name',
  onDownloaded,
}: DirectoryListingOptions) {
  const [status, setStatus] = useState<Status>('arrived');
  const [visited, setVisited] = useState<string[]>([]);
  const [listed, setListed] = useState<{ directory?: string; files: FileEntry[] }>({ files: none });
  const [counts, setCounts] = useState<Record<string, number>>({});
  const [sizes, setSizes] = useState<Record<string, number>>({});
  const knownSizes = useRef(new Map<string, number>());
  const directory = visited.at(-1);

  const fail = (failure: unknown) => setStatus({ failure: messageOf(failure) });

  async function findDirectory(path: string) {
    if (!isRemote(path)) return isArchive(path) ? directoryOfArchive(path) : path;
    const copy = await download(path);
    onDownloaded?.(copy);
    return isArchive(copy) ? directoryOfArchive(copy) : copy;
  }

  async function push(path: string) {
    setStatus('seeking');
    try {
      const next = await findDirectory(path);
      setVisited(before => [...before, next]);
      setStatus('arrived');
    } catch (failure) {
      fail(failure);
    }
  }

  const enter = useEffectEvent(() => {
    if (entryUri) push(entryUri);
  });
  useEffect(() => enter(), []);

  const list = useEffectEvent(async (wanted: string, isWanted: () => boolean) => {
    try {
      const files = sortEntries(await entriesOf(wanted), sortBy);
      if (!isWanted()) return;
      setListed({ directory: wanted, files });

      const directories = files.filter(({ type }) => type === 'directory').map(({ path }) => path);
      const measureEach = async (measure: (path: string) => Promise<number>) =>
        Object.fromEntries(await Promise.all(directories.map(async path => [path, await measure(path)] as const)));
      const newCounts = await measureEach(async path => (await entriesOf(path)).length);
      setCounts(before => ({ ...before, ...newCounts }));
      if (!calculateDirectorySize) return;
      const newSizes = await measureEach(path => totalSize(path, knownSizes.current));
      setSizes(before => ({ ...before, ...newSizes }));
    } catch (failure) {
      if (!isWanted()) return;
      setListed({ directory: wanted, files: none });
      fail(failure);
    }
  });
  useEffect(() => {
    if (directory === undefined) return;
    let wanted = true;
    list(directory, () => wanted);
    return () => {
      wanted = false;
    };
  }, [directory]);

  // A slow line may bring an archive when the user has gone on: he is told once he sees it.
  const isInSight = useInSight();
  const explain = useEffectEvent((shown: string) => void explainDirectory(shown).catch(fail));
  useEffect(() => {
    if (directory !== undefined && isInSight) explain(directory);
  }, [directory, isInSight]);

  const hasArrived = status === 'arrived' && listed.directory === directory;
  const failure = typeof status === 'object' ? status.failure : undefined;
  return {
    files: hasArrived ? listed.files : none,
    isLoading: !hasArrived && failure === undefined,
    failure,
    counts,
    sizes,
    push,
    /** Takes back the last step, or the message about a failed one; false when there is none. */
    pop() {
      if (failure !== undefined) setStatus('arrived');
      else if (visited.length > 1) setVisited(visited.slice(0, -1));
      else return false;
      return true;
    },
  };
}
