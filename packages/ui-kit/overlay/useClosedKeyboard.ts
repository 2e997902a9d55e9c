import { useLayoutEffect } from 'react';
import { Keyboard } from 'react-native';

/**
 * Closes the phone's keyboard when something opens over the screen: it would cover that, and go on typing into what lies
 * behind. A field in what opens may have the focus at once, as phones give it later.
 */
export function useClosedKeyboard(isOpen = true) {
  useLayoutEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);
}
