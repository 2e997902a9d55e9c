import { reloadRecords } from '@pelloq/http';
import { emitter, useEmitter } from '@pelloq/ui-kit/emitter';
import { useState } from 'react';
import type { TenderRecord, TenderSource } from './tender';
import { useTenderService } from './useTenderService';

/** Emitted with a tender's code and its new state when it is added to or removed from the favourites. */
const COLLECT_ISCHANGE = 'COLLECT_ISCHANGE';
/** Emitted when the list of favourites has changed on the server. */
export const TENDER_COLLECT_CHANGE = 'TENDER_COLLECT_CHANGE';

export function notifyFavouritesChanged() {
  reloadRecords();
  emitter.emit(TENDER_COLLECT_CHANGE);
}

type CollectListener = (tenderCode: string, isCollected: boolean) => void;

export const emitCollect: CollectListener = (tenderCode, isCollected) =>
  emitter.emit(COLLECT_ISCHANGE, tenderCode, isCollected);

export const useCollectChange = (listener: CollectListener) => useEmitter(COLLECT_ISCHANGE, listener);

/** Favourite states that are being saved, by tender code. Contains the state after the user's last press. */
const pendingStates = new Map<string, boolean>();

/** Returns the favourite state that is being saved for a tender, or undefined if there is none. */
export const getPendingFavouriteState = (tenderCode: string) => pendingStates.get(tenderCode);

/**
 * Returns a function that adds a tender to the favourites or removes it. All stars of the tender change immediately,
 * and change back if the request fails. Presses during a request are sent after it, so that the service receives them
 * in order.
 */
export function useToggleFavourite() {
  const { toAddCollect, toDelCollect } = useTenderService();

  return async (tenderCode: string, dataSourceType: TenderSource | undefined, isCollected: boolean) => {
    emitCollect(tenderCode, !isCollected);
    const isWriting = pendingStates.has(tenderCode);
    pendingStates.set(tenderCode, !isCollected);
    if (isWriting) return;

    let stored = isCollected;
    while (pendingStates.get(tenderCode) !== stored) {
      const isDone = await (stored ? toDelCollect(tenderCode) : toAddCollect({ tenderCode, dataSourceType }));
      if (!isDone) break;
      stored = !stored;
      notifyFavouritesChanged();
    }
    pendingStates.delete(tenderCode);
    // Shows the saved state on all stars, including those of tenders that were loaded meanwhile. After a failure, this
    // resets the stars.
    emitCollect(tenderCode, stored);
  };
}

/** Returns the loaded tenders with their current favourite state. */
export function useTendersWithFavouriteState<Tender extends Pick<TenderRecord, 'tenderCode' | 'isCollected'>>(
  tenders: Tender[],
) {
  // Favourite states that have changed since the tenders were loaded. A reload returns new record objects, to which
  // these changes no longer apply.
  const [changes, setChanges] = useState<ReadonlyMap<Tender, boolean>>(new Map());
  useCollectChange((tenderCode, isCollected) => {
    const changed = tenders.filter(tender => tender.tenderCode === tenderCode);
    setChanges(before => new Map([...before, ...changed.map(tender => [tender, isCollected] as const)]));
  });
  return tenders.map(tender => {
    const isCollected = getPendingFavouriteState(tender.tenderCode) ?? changes.get(tender);
    return isCollected === undefined ? tender : { ...tender, isCollected };
  });
}
