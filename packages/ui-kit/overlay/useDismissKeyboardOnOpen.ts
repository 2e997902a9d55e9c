import { useLayoutEffect } from 'react';
import { Keyboard } from 'react-native';

/**
 * Closes the phone's keyboard when a modal or overlay opens. Otherwise the keyboard would cover it, and the user would
 * continue typing into an input behind it. Inputs with `autoFocus` in the new modal still work, since phones focus them
 * later.
 */
export function useDismissKeyboardOnOpen(isOpen = true) {
  useLayoutEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);
}
