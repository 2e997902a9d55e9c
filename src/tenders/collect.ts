import { emitter, useEmitter } from '@pelloq/ui-kit/emitter';
import { useState } from 'react';
import type { TenderRecord, TenderSource } from './tender';
import { useTenderService } from './useTenderService';

/** A star changed: the tender's code, and whether it is a favourite now. */
const COLLECT_ISCHANGE = 'COLLECT_ISCHANGE';
/** The service has other favourites than before. */
export const TENDER_COLLECT_CHANGE = 'TENDER_COLLECT_CHANGE';

type CollectListener = (tenderCode: string, isCollected: boolean) => void;

export const emitCollect: CollectListener = (tenderCode, isCollected) =>
  emitter.emit(COLLECT_ISCHANGE, tenderCode, isCollected);

export const useCollectChange = (listener: CollectListener) => useEmitter(COLLECT_ISCHANGE, listener);

/** Adds a tender to the favourites or takes it out. All stars show it at once, and the old state when it fails. */
export function useCollectToggle() {
  const { toAddCollect, toDelCollect } = useTenderService();

  return async (tenderCode: string, dataSourceType: TenderSource | undefined, isCollected: boolean) => {
    emitCollect(tenderCode, !isCollected);
    const isDone = await (isCollected ? toDelCollect(tenderCode) : toAddCollect({ tenderCode, dataSourceType }));
    if (isDone) emitter.emit(TENDER_COLLECT_CHANGE);
    else emitCollect(tenderCode, isCollected);
  };
}

/** Fetched tenders with their stars as they are by now. */
export function useCollectedNow(tenders: TenderRecord[]) {
  // Kept by record, so that tenders fetched anew count as they come.
  const [changes, setChanges] = useState<ReadonlyMap<TenderRecord, boolean>>(new Map());
  useCollectChange((tenderCode, isCollected) => {
    const changed = tenders.filter(tender => tender.tenderCode === tenderCode);
    setChanges(before => new Map([...before, ...changed.map(tender => [tender, isCollected] as const)]));
  });
  return tenders.map(tender => (changes.has(tender) ? { ...tender, isCollected: changes.get(tender) } : tender));
}
