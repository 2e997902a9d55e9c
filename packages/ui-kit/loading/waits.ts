import { createContext, type Dispatch, type SetStateAction, use, useLayoutEffect } from 'react';

type Count = Dispatch<SetStateAction<number>>;

/**
 * How many answers the user of a screen waits for, how many signs in it say so, what has been entered there, and how many
 * of the answers decide whether that is needed further.
 */
export const WaitsContext = createContext<
  { setWaits: Count; setSigns: Count; setEntries: Count; setSendings: Count } | undefined
>(undefined);

/** Whether the user has put the waiting sign away. */
export const SignAwayContext = createContext(false);

/** For an answer that the user waits for: meanwhile the screen takes no presses, and says so. */
export const useWaiting = (isWaiting: boolean) => useCounted(use(WaitsContext)?.setWaits, isWaiting);

/** For what says itself that there is a wait: the screen adds no sign of its own. */
export const useWaitingSign = () => useCounted(use(WaitsContext)?.setSigns, true);

/** For what a user enters. Text fields and pickers of files see to it themselves. */
export const useEntries = (hasAny: boolean) => useCounted(use(WaitsContext)?.setEntries, hasAny);

/** For an answer whose refusal needs what was entered: the first step back from there only puts the waiting sign away. */
export const useSending = (isSending: boolean) => useCounted(use(WaitsContext)?.setSendings, isSending);

function useCounted(setCount: Count | undefined, counts: boolean) {
  // Before anything else can be pressed.
  useLayoutEffect(() => {
    if (!setCount || !counts) return;
    setCount(count => count + 1);
    return () => setCount(count => count - 1);
  }, [setCount, counts]);
}
