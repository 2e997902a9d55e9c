import type { View } from 'react-native';

type Typed = { text: string; selection?: { end: number } };

/** Phones don't tell it: any letter may be one of those that signs are composed of. iOS puts blanks of its own between them. */
export const mayBeComposing = ({ text, selection }: Typed) =>
  /[a-z'\u2006]/i.test(text.charAt((selection?.end ?? text.length) - 1));

export const followComposing = (_area: View | null, _onComposed: () => void) => () => {};
