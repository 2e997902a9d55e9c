/*
 * Returns a press handler in which a pending timer means that one tap has already come. A press
 * within 250 ms cancels that timer and counts as a double tap; otherwise the timer reports a
 * single tap.
 */
import { useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

type TapOptions = {
  onTap: () => void;
  /** With it a tap counts only when no second one has followed. */
  onDoubleTap?: (point: { pageX: number; pageY: number }) => void;
};

const doubleTapTime = 250;

export function useTap({ onTap, onDoubleTap }: TapOptions) {
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(waiting.current), []);

  return ({ nativeEvent }: GestureResponderEvent) => {
    if (!onDoubleTap) return onTap();
    if (waiting.current) {
      // Cancels the first tap, so that a double tap doesn't call `onTap` as well.
      clearTimeout(waiting.current);
      waiting.current = undefined;
      onDoubleTap(nativeEvent);
    } else {
      waiting.current = setTimeout(() => {
        waiting.current = undefined;
        onTap();
      }, doubleTapTime);
    }
  };
}
