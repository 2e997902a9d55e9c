import { useEmitter } from '@pelloq/ui-kit/emitter';
import { useState } from 'react';
import type { TenderRecord, TenderSource } from './tender';
import { useTenderService } from './useTenderService';

/** A tender became a favourite or ceased to be one: its code, and which of both. */
const COLLECT_ISCHANGE = 'COLLECT_ISCHANGE';

type CollectListener = (tenderCode: string, isCollected: boolean) => void;

export function useCollectChange(options: { callBack?: CollectListener } = {}) {
  const { emit } = useEmitter(COLLECT_ISCHANGE, options.callBack);
  const emitCollect: CollectListener = (tenderCode, isCollected) => emit(tenderCode, isCollected);
  return { emitCollect };
}

/** Adds a tender to the favourites or takes it out. All stars show it at once, and the old state when it fails. */
export function useCollectToggle() {
  const { toAddCollect, toDelCollect } = useTenderService();
  const { emitCollect } = useCollectChange();

  return async (tenderCode: string, dataSourceType: TenderSource | undefined, isCollected: boolean) => {
    emitCollect(tenderCode, !isCollected);
    const isDone = await (isCollected ? toDelCollect(tenderCode) : toAddCollect({ tenderCode, dataSourceType }));
    if (!isDone) emitCollect(tenderCode, isCollected);
  };
}

/** Fetched tenders with their stars as they are by now. */
export function useCollectedNow(tenders: TenderRecord[]) {
  // Kept by record, so that tenders fetched anew count as they come.
  const [changes, setChanges] = useState<ReadonlyMap<TenderRecord, boolean>>(new Map());
  useCollectChange({
    callBack: (tenderCode, isCollected) => {
      const changed = tenders.filter(tender => tender.tenderCode === tenderCode);
      setChanges(before => new Map([...before, ...changed.map(tender => [tender, isCollected] as const)]));
    },
  });
  return tenders.map(tender => (changes.has(tender) ? { ...tender, isCollected: changes.get(tender) } : tender));
}
