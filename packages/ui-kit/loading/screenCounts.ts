import { createContext, type Dispatch, type SetStateAction, use, useLayoutEffect } from 'react';

/**
 * Numbers of requests, spinners and inputs on a screen. `LoadingBoundary` uses them to decide whether to block the
 * screen and show a spinner.
 */
export type ScreenCounts = {
  /** Number of responses that the user is waiting for. */
  waits: number;
  /** Number of visible spinners. */
  spinners: number;
  /** Number of fields that contain user input. */
  inputs: number;
  /** Number of pending requests that submit the input. */
  submissions: number;
};

/** Updates the counts of the surrounding `LoadingBoundary`. */
export const ScreenCountsContext = createContext<Dispatch<SetStateAction<ScreenCounts>> | undefined>(undefined);

/** Whether the user has hidden the spinner of the screen with the back button. */
export const SpinnerHiddenContext = createContext(false);

/** Blocks the screen and shows a spinner while the user is waiting for a response. */
export const useBlockScreenWhile = (isWaiting: boolean) => useCounted('waits', isWaiting);

/** Reports a visible spinner, so that the surrounding `LoadingBoundary` doesn't show another one. */
export const useMarkSpinnerVisible = () => useCounted('spinners', true);

/**
 * Reports that a field contains user input, which must not be lost if a submission fails. Text fields and file pickers
 * call this themselves.
 */
export const useMarkScreenEditedWhile = (hasInput: boolean) => useCounted('inputs', hasInput);

/**
 * Reports that a form is being submitted. If the screen contains user input, the first step back only hides the spinner
 * instead of leaving the screen.
 */
export const useMarkScreenSubmitting = (isSending: boolean) => useCounted('submissions', isSending);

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
