import { SheetWindow } from '@pelloq/ui-kit/modal';
import { type ReactNode, useEffect, useRef } from 'react';

type FullScreenModalProps<Result> = {
  visible: boolean;
  backgroundColor: string;
  /** Called without a result when the user leaves; the owner then clears `visible`. */
  onRequestClose?: (result?: Result) => void;
  children: (close: (result?: Result) => void) => ReactNode;
};

/** A screen in a window of its own that ends with a result. */
export function FullScreenModal<Result>({
  visible,
  backgroundColor,
  onRequestClose,
  children,
}: FullScreenModalProps<Result>) {
  const isOpen = useRef(visible);
  useEffect(() => {
    isOpen.current = visible;
  }, [visible]);

  const close = (result?: Result) => {
    // A result that was still being prepared when the user left comes too late.
    if (isOpen.current) onRequestClose?.(result);
  };

  return (
    <SheetWindow visible={visible} onBackPress={() => close()} style={{ top: 0, backgroundColor }}>
      {children(close)}
    </SheetWindow>
  );
}
