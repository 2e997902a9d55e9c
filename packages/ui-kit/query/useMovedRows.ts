import { useLayoutEffect, useRef } from 'react';
import { useHeldPlace } from '../presses';

/** Tells whether rows are held, since another record has moved into the place of one, such as that just answered. */
export function useMovedRows(keys: string[]) {
  const shown = useRef<string[]>([]);
  const { isHeld, hold } = useHeldPlace();

  useLayoutEffect(() => {
    if (shown.current.some((key, index) => key !== keys[index])) hold();
    shown.current = keys;
  }, [keys, hold]);

  return isHeld;
}
