import { type RefObject, useEffect } from 'react';
import { coverApp } from './store';
import { useClosedKeyboard } from './useClosedKeyboard';

/** Hides the app behind an open layer from the phone's screen reader, and closes the keyboard. */
export function useKeyboardLayer(_frame: RefObject<unknown>, enabled = true) {
  useClosedKeyboard(enabled);
  useEffect(() => (enabled ? coverApp() : undefined), [enabled]);
}
