import { useEffect, useEffectEvent, useState } from 'react';
import { starBeingWritten, useCollectChange } from '../collect';
import type { TenderRecord, TenderSource } from '../tender';
import { useTenderService } from '../useTenderService';

/** A tender, once it has come, and whether it is a favourite. Both are asked for once. */
export function useTenderInfo(tenderCode: string, source?: TenderSource) {
  const { queryTenderInfo, queryIsFavorite } = useTenderService();
  const [tender, setTender] = useState<TenderRecord>();
  const [isError, setError] = useState(false);
  const [collected, setCollected] = useState(() => starBeingWritten(tenderCode));

  const load = useEffectEvent(() => {
    // What the user has changed meanwhile is newer than the answer.
    queryIsFavorite(tenderCode).then(answer => setCollected(changed => changed ?? answer));
    queryTenderInfo({ tenderCode, source }).then(answer => (answer ? setTender(answer) : setError(true)));
  });
  useEffect(() => load(), []);

  useCollectChange((code, isCollected) => code === tenderCode && setCollected(isCollected));

  return { tender, isError, collected: collected ?? false };
}
