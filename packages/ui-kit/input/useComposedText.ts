import { useEffect, useRef, useState } from 'react';
import type { TextInputChangeEvent, View } from 'react-native';
import { followComposing, mayBeComposing } from './composing';

type LimitedText = { value?: string; maxLength: number; onChangeText: (text: string) => void };

/**
 * Hands on each change at once, cut to the limit. The letters that a Chinese sign is composed of may need more room than
 * it: the field keeps those beyond the limit, or it would hold a part of them in the place of the sign.
 */
export function useComposedText({ value, maxLength, onChangeText }: LimitedText) {
  const area = useRef<View>(null);
  const [longer, setLonger] = useState<string>();
  // Its owner may set another text meanwhile.
  const isKept = longer !== undefined && cutText(longer, maxLength) === value;
  if (longer !== undefined && !isKept) setLonger(undefined);
  const text = isKept ? longer : value;

  function onChange({ nativeEvent }: TextInputChangeEvent) {
    const typed = nativeEvent.text;
    setLonger(typed.length > maxLength && mayBeComposing(nativeEvent, text ?? '') ? typed : undefined);
    onChangeText(cutText(typed, maxLength));
  }
  useEffect(() => followComposing(area.current, () => setLonger(undefined)), []);

  return { area, field: { value: text, onChange, onBlur: () => setLonger(undefined) } };
}

/** Half of a pair of code units, an emoji cut in two, would make the text unreadable for the services. */
function cutText(text: string, maxLength: number) {
  return text.length > maxLength ? text.slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '') : text;
}
