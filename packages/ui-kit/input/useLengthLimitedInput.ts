import { useEffect, useRef, useState } from 'react';
import type { TextInputChangeEvent, View } from 'react-native';
import { listenToCompositionEnd, mayBeImeComposition } from './imeComposition';

type LimitedText = { value?: string; maxLength: number; onChangeText: (text: string) => void };

/**
 * Limits the text of an input to `maxLength`. The letters of an unfinished Chinese character may exceed the limit. The
 * input keeps them until the character is complete, while `onChangeText` always receives the truncated text.
 */
export function useLengthLimitedInput({ value, maxLength, onChangeText }: LimitedText) {
  const area = useRef<View>(null);
  const [untruncatedText, setUntruncatedText] = useState<string>();
  // Discards the untruncated text if the caller has set another value in the meantime.
  const isKept = untruncatedText !== undefined && truncateText(untruncatedText, maxLength) === value;
  if (untruncatedText !== undefined && !isKept) setUntruncatedText(undefined);
  const text = isKept ? untruncatedText : value;

  function onChange({ nativeEvent }: TextInputChangeEvent) {
    const typed = nativeEvent.text;
    setUntruncatedText(typed.length > maxLength && mayBeImeComposition(nativeEvent, text ?? '') ? typed : undefined);
    onChangeText(truncateText(typed, maxLength));
  }
  useEffect(() => listenToCompositionEnd(area.current, () => setUntruncatedText(undefined)), []);

  return { area, field: { value: text, onChange, onBlur: () => setUntruncatedText(undefined) } };
}

/**
 * Truncates the text without splitting an emoji. Backend services can't read a text that ends with half of a surrogate
 * pair.
 */
function truncateText(text: string, maxLength: number) {
  return text.length > maxLength ? text.slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '') : text;
}
