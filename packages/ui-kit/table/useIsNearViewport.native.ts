import { type RefObject, useDeferredValue } from 'react';

/**
 * React Native can't observe whether a view is visible. So the remaining rows are rendered in the background, when no
 * other updates are pending.
 */
export const useIsNearViewport = (_place: RefObject<unknown>) => useDeferredValue(true, false);
