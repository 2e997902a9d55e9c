import type { View } from 'react-native';

/** Returns whether the last letters belong to a Chinese character that the user is still composing. */
export const mayBeImeComposition = (typed: { text: string; isComposing?: boolean }, _before: string) =>
  typed.isComposing === true;

/**
 * Calls `onComposed` after the user has finished composing a Chinese character in an input inside `area`. Returns a
 * function that removes the listener.
 */
export function listenToCompositionEnd(area: View | null, onComposed: () => void) {
  const element = area as unknown as HTMLElement | null;
  element?.addEventListener('compositionend', onComposed);
  return () => element?.removeEventListener('compositionend', onComposed);
}
