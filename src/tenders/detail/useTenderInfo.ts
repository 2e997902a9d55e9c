import { useEffect, useEffectEvent, useState } from 'react';
import { getPendingFavouriteState, useCollectChange } from '../favouriteState';
import type { TenderRecord, TenderSource } from '../tender';
import { useTenderService } from '../useTenderService';

/** Loads a tender and whether it is one of the user's favourites. Both are loaded once, on mount. */
export function useTenderInfo(tenderCode: string, source?: TenderSource) {
  const { queryTenderInfo, queryIsFavorite } = useTenderService();
  const [tender, setTender] = useState<TenderRecord>();
  const [isError, setError] = useState(false);
  const [collected, setCollected] = useState(() => getPendingFavouriteState(tenderCode));

  const load = useEffectEvent(() => {
    // If the user has pressed the star before this response arrives, their change is newer and takes precedence.
    queryIsFavorite(tenderCode).then(isFavourite => setCollected(changed => changed ?? isFavourite));
    queryTenderInfo({ tenderCode, source }).then(loaded => (loaded ? setTender(loaded) : setError(true)));
  });
  useEffect(() => load(), []);

  useCollectChange((code, isCollected) => code === tenderCode && setCollected(isCollected));

  return { tender, isError, collected: collected ?? false };
}
