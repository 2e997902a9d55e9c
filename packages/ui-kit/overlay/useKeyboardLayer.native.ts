import { type RefObject, useEffect } from 'react';
import { coverApp } from './store';
import { useClosedKeyboard } from './useClosedKeyboard';

/** A phone's screen reader would go on reading the app behind the layer. */
export function useKeyboardLayer(_frame: RefObject<unknown>, enabled = true) {
  useClosedKeyboard(enabled);
  useEffect(() => (enabled ? coverApp() : undefined), [enabled]);
}
