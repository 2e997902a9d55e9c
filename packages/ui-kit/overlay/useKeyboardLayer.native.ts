import { type RefObject, useEffect } from 'react';
import { coverApp } from './store';
import { useClosedKeyboard } from './useClosedKeyboard';

/**
 * While a modal or overlay is open, hides the app behind it from the phone's screen reader. Also closes the keyboard.
 */
export function useKeyboardLayer(_frame: RefObject<unknown>, enabled = true) {
  useClosedKeyboard(enabled);
  useEffect(() => (enabled ? coverApp() : undefined), [enabled]);
}
