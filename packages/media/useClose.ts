import { useEffect, useRef } from 'react';

/** For a window that ends with a result: what was still being prepared when the user left comes too late. */
export function useClose<Result>(visible: boolean, onRequestClose?: (result?: Result) => void) {
  const isOpen = useRef(visible);
  useEffect(() => {
    isOpen.current = visible;
  }, [visible]);

  return (result?: Result) => {
    if (isOpen.current) onRequestClose?.(result);
  };
}
