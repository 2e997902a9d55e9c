import { useLayoutEffect, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { isAccidental } from './isAccidental';

type PressHandler = (event: GestureResponderEvent) => unknown;

/**
 * Returns an `onPress` that ignores taps meant for the button that was there before, such as the second tap of a double tap
 * that has opened a dialog. `action` names what the button does: buttons that do the same may be pressed in quick succession.
 */
export function useAccidentalPressFilter(onPress: PressHandler | null | undefined, action?: string) {
  const [button] = useState({ mountedAt: 0 });
  useLayoutEffect(() => {
    button.mountedAt = performance.now();
  }, [button]);

  return (event?: GestureResponderEvent) => {
    if (!isAccidental(event, button, action)) onPress?.(event as GestureResponderEvent);
  };
}
