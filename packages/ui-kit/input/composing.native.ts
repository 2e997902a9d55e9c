import type { View } from 'react-native';

type Typed = { text: string; selection?: { end: number } };

/**
 * Phones don't tell it: letters that come singly may be those that signs are composed of, those of a pasted text aren't.
 * iOS puts blanks of its own between them.
 */
export const mayBeComposing = ({ text, selection }: Typed, before: string) =>
  text.length <= before.length + 2 && /[a-z'\u2006]/i.test(text.charAt((selection?.end ?? text.length) - 1));

export const followComposing = (_area: View | null, _onComposed: () => void) => () => {};
