import { createContext, type Dispatch, type SetStateAction, use, useEffect } from 'react';

type Count = Dispatch<SetStateAction<number>>;

/** How many answers the user of a screen or window waits for, and how many signs in it say so. */
export const WaitsContext = createContext<{ setWaits: Count; setSigns: Count } | undefined>(undefined);

/** For an answer that the user waits for: meanwhile the screen takes no presses, and says so. */
export const useWaiting = (isWaiting: boolean) => useCounted(use(WaitsContext)?.setWaits, isWaiting);

/** For what says itself that there is a wait: the screen adds no sign of its own. */
export const useWaitingSign = () => useCounted(use(WaitsContext)?.setSigns, true);

function useCounted(setCount: Count | undefined, counts: boolean) {
  useEffect(() => {
    if (!setCount || !counts) return;
    setCount(count => count + 1);
    return () => setCount(count => count - 1);
  }, [setCount, counts]);
}
