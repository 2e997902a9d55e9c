import type { View } from 'react-native';

/** Whether the letters that were typed last are still to become a sign. */
export const mayBeComposing = (typed: { text: string; isComposing?: boolean }, _before: string) =>
  typed.isComposing === true;

/** Calls whenever letters within the area have become the signs that were meant. */
export function followComposing(area: View | null, onComposed: () => void) {
  const element = area as unknown as HTMLElement | null;
  element?.addEventListener('compositionend', onComposed);
  return () => element?.removeEventListener('compositionend', onComposed);
}
