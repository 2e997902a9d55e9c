import { useEffect, useRef } from 'react';

/** Wraps `onRequestClose` of a modal so that results arriving after it was closed are ignored. */
export function useIgnoreLateModalResults<Result>(visible: boolean, onRequestClose?: (result?: Result) => void) {
  const isOpen = useRef(visible);
  useEffect(() => {
    isOpen.current = visible;
  }, [visible]);

  return (result?: Result) => {
    if (isOpen.current) onRequestClose?.(result);
  };
}
