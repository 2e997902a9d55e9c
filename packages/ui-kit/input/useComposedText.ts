import { useStable } from '@pelloq/hooks';
import { useEffect, useRef, useState } from 'react';
import type { TextInputChangeEvent, View } from 'react-native';
import { followComposing, mayBeComposing } from './composing';

type LimitedText = {
  value?: string;
  maxLength: number;
  /** Takes a text as soon as it can be told whether it is too long. */
  onChangeText: (text: string) => void;
};

/**
 * A Chinese sign is composed of letters, which may need more room than it. Near the limit they stay in the field, which
 * would else hold a part of them in the place of the sign.
 */
export function useComposedText({ value, maxLength, onChangeText }: LimitedText) {
  const area = useRef<View>(null);
  const [composed, setComposed] = useState<{ text: string; value?: string }>();
  // Its owner may set another text meanwhile.
  const text = composed?.value === value ? composed?.text : undefined;

  function take(typed: string) {
    setComposed(undefined);
    onChangeText(typed);
  }

  const onChange = ({ nativeEvent }: TextInputChangeEvent) => {
    if (nativeEvent.text.length > maxLength && mayBeComposing(nativeEvent)) {
      setComposed({ text: nativeEvent.text, value });
    } else take(nativeEvent.text);
  };
  const finish = useStable(() => {
    if (text !== undefined) take(text);
  });
  useEffect(() => followComposing(area.current, finish), [finish]);

  return { area, field: { value: text ?? value, onChange, onBlur: finish } };
}
