import type { View } from 'react-native';

type Typed = { text: string; selection?: { end: number } };

/**
 * Guesses whether the last letters belong to an unfinished Chinese character, since React Native doesn't report this.
 * Only letters that were typed one at a time can belong to one, not pasted text. iOS inserts special spaces between
 * them.
 */
export const mayBeImeComposition = ({ text, selection }: Typed, before: string) =>
  text.length <= before.length + 2 && /[a-z'\u2006]/i.test(text.charAt((selection?.end ?? text.length) - 1));

export const listenToCompositionEnd = (_area: View | null, _onComposed: () => void) => () => {};
