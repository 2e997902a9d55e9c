/*
 * Returns a press handler that tells single from double taps by holding the first one back for 250
 * ms. The timer lives in a ref, so it survives renders between the two taps.
 */
import { useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

type TapOptions = {
  onTap: () => void;
  /** If set, `onTap` is delayed until it is certain that no second tap follows. */
  onDoubleTap?: (point: { pageX: number; pageY: number }) => void;
};

const doubleTapTime = 250;

export function useDoubleTap({ onTap, onDoubleTap }: TapOptions) {
  const pendingTap = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Keeps a waiting tap from firing after unmount.
  useEffect(() => () => clearTimeout(pendingTap.current), []);

  return ({ nativeEvent }: GestureResponderEvent) => {
    if (!onDoubleTap) return onTap();
    if (pendingTap.current) {
      clearTimeout(pendingTap.current);
      pendingTap.current = undefined;
      onDoubleTap(nativeEvent);
    } else {
      pendingTap.current = setTimeout(() => {
        // Otherwise the next tap would count as a second one, however late it came.
        pendingTap.current = undefined;
        onTap();
      }, doubleTapTime);
    }
  };
}
