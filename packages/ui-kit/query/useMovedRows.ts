import { useLayoutEffect, useRef } from 'react';
import { holdPresses } from '../presses';

/** Holds presses when another record has moved into a row's place, such as that of one just answered. */
export function useMovedRows(keys: string[]) {
  const shown = useRef<string[]>([]);

  useLayoutEffect(() => {
    if (shown.current.some((key, index) => key !== keys[index])) holdPresses();
    shown.current = keys;
  }, [keys]);
}
