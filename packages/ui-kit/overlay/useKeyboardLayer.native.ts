import { type RefObject, useEffect } from 'react';
import { coverApp } from './store';

/** A phone's screen reader would go on reading the app behind the layer. */
export function useKeyboardLayer(_frame: RefObject<unknown>, enabled = true) {
  useEffect(() => (enabled ? coverApp() : undefined), [enabled]);
}
