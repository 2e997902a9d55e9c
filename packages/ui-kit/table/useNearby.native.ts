import { type RefObject, useDeferredValue } from 'react';

/** A phone doesn't tell what comes into sight: what waits is drawn while nothing else is to be done. */
export const useNearby = (_place: RefObject<unknown>) => useDeferredValue(true, false);
