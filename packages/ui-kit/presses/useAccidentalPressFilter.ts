import { useLayoutEffect, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { isAccidentalPress } from './isAccidentalPress';

type PressHandler = (event: GestureResponderEvent) => unknown;

/**
 * Returns an `onPress` handler that ignores accidental taps: the second tap of a double tap, for example, may hit a
 * button of the dialog that the first tap has opened. Buttons with the same `action` can be pressed in quick
 * succession, such as the back buttons of successive screens.
 */
export function useAccidentalPressFilter(onPress: PressHandler | null | undefined, action?: string) {
  const [button] = useState({ mountedAt: 0 });
  useLayoutEffect(() => {
    button.mountedAt = performance.now();
  }, [button]);

  return (event?: GestureResponderEvent) => {
    if (!isAccidentalPress(event, button, action)) onPress?.(event as GestureResponderEvent);
  };
}
