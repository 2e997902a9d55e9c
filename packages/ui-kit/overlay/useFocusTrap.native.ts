import { type RefObject, useEffect } from 'react';
import { hideAppFromScreenReader } from './store';
import { useDismissKeyboardOnOpen } from './useDismissKeyboardOnOpen';

/**
 * While a modal or overlay is open, hides the app behind it from the phone's screen reader. Also closes the keyboard.
 */
export function useFocusTrap(_frame: RefObject<unknown>, enabled = true) {
  useDismissKeyboardOnOpen(enabled);
  useEffect(() => (enabled ? hideAppFromScreenReader() : undefined), [enabled]);
}
