import { reloadRecords } from '@pelloq/http';
import { emitter, useEmitter } from '@pelloq/ui-kit/emitter';
import { useState } from 'react';
import type { TenderRecord, TenderSource } from './tender';
import { useTenderService } from './useTenderService';

/** A star changed: the tender's code, and whether it is a favourite now. */
const COLLECT_ISCHANGE = 'COLLECT_ISCHANGE';
/** The service has other favourites than before. */
export const TENDER_COLLECT_CHANGE = 'TENDER_COLLECT_CHANGE';

export function announceFavourites() {
  reloadRecords();
  emitter.emit(TENDER_COLLECT_CHANGE);
}

type CollectListener = (tenderCode: string, isCollected: boolean) => void;

export const emitCollect: CollectListener = (tenderCode, isCollected) =>
  emitter.emit(COLLECT_ISCHANGE, tenderCode, isCollected);

export const useCollectChange = (listener: CollectListener) => useEmitter(COLLECT_ISCHANGE, listener);

/** Tenders whose star is being written, each with what its last press asked for. */
const wanted = new Map<string, boolean>();

/** What a star will show that is still being written; its service doesn't know yet. */
export const starBeingWritten = (tenderCode: string) => wanted.get(tenderCode);

/**
 * Adds a tender to the favourites or takes it out. All stars show it at once, and what the service holds when it fails.
 * Presses during a write wait for its end, so that the service can't take them in another order.
 */
export function useCollectToggle() {
  const { toAddCollect, toDelCollect } = useTenderService();

  return async (tenderCode: string, dataSourceType: TenderSource | undefined, isCollected: boolean) => {
    emitCollect(tenderCode, !isCollected);
    const isWriting = wanted.has(tenderCode);
    wanted.set(tenderCode, !isCollected);
    if (isWriting) return;

    let stored = isCollected;
    while (wanted.get(tenderCode) !== stored) {
      const isDone = await (stored ? toDelCollect(tenderCode) : toAddCollect({ tenderCode, dataSourceType }));
      if (!isDone) break;
      stored = !stored;
      announceFavourites();
    }
    wanted.delete(tenderCode);
    // Also for tenders that were fetched meanwhile, and after a failure.
    emitCollect(tenderCode, stored);
  };
}

/** Fetched tenders with their stars as they are by now. */
export function useCollectedNow<Tender extends Pick<TenderRecord, 'tenderCode' | 'isCollected'>>(tenders: Tender[]) {
  // Kept by record, so that tenders fetched anew count as they come.
  const [changes, setChanges] = useState<ReadonlyMap<Tender, boolean>>(new Map());
  useCollectChange((tenderCode, isCollected) => {
    const changed = tenders.filter(tender => tender.tenderCode === tenderCode);
    setChanges(before => new Map([...before, ...changed.map(tender => [tender, isCollected] as const)]));
  });
  return tenders.map(tender => {
    const isCollected = starBeingWritten(tender.tenderCode) ?? changes.get(tender);
    return isCollected === undefined ? tender : { ...tender, isCollected };
  });
}
