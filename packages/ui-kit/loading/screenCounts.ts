import { createContext, type Dispatch, type SetStateAction, use, useLayoutEffect } from 'react';

/** What a screen currently contains, by number. Decides whether it is blocked and shows a spinner. */
export type ScreenCounts = {
  /** Responses that the user is waiting for. */
  waits: number;
  /** Visible spinners. */
  spinners: number;
  /** Fields with user input. */
  inputs: number;
  /** Requests that submit the input. */
  submissions: number;
};

/** Updates the counts of the surrounding `WaitingArea`. */
export const ScreenCountsContext = createContext<Dispatch<SetStateAction<ScreenCounts>> | undefined>(undefined);

/** Whether the user has hidden the spinner of the screen with the back button. */
export const SpinnerHiddenContext = createContext(false);

/** Blocks the screen and shows a spinner while the user is waiting for a response. */
export const useWaiting = (isWaiting: boolean) => useCounted('waits', isWaiting);

/** Reports a visible spinner, so that the screen adds none of its own. */
export const useWaitingSign = () => useCounted('spinners', true);

/** Reports user input that a failed submission needs again. Text fields and file pickers do this themselves. */
export const useEntries = (hasInput: boolean) => useCounted('inputs', hasInput);

/** Reports a submission. If the screen has user input, the first step back then only hides the spinner. */
export const useSending = (isSending: boolean) => useCounted('submissions', isSending);

function useCounted(name: keyof ScreenCounts, isCounted: boolean) {
  const setCounts = use(ScreenCountsContext);
  // A layout effect runs before the user can press anything else.
  useLayoutEffect(() => {
    if (!setCounts || !isCounted) return;
    const add = (change: number) => setCounts(counts => ({ ...counts, [name]: counts[name] + change }));
    add(1);
    return () => add(-1);
  }, [setCounts, name, isCounted]);
}
