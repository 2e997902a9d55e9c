import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { TextInput, type TextInputProps } from '../text-input';
import { useComponentColors } from '../theme';
import { deleteAcross, formatPrice } from './price';

export type PriceInputProps = Omit<TextInputProps, 'onChangeText'> & {
  /** The caller shows the formatted text through `value`. */
  onChangeText?: (text: string, number: number) => void;
  /** Stands between the groups of the whole part; an empty text turns grouping off. */
  delimiter?: string;
  /** Digits per group. */
  delimiterDigit?: number;
};

export function PriceInput({
  onChangeText,
  delimiter = ',',
  delimiterDigit = 3,
  placeholder = '请输入金额',
  containerStyle,
  ...props
}: PriceInputProps) {
  const { backgroundColor } = useComponentColors('PriceInput');
  if (/[\da-z.]/i.test(delimiter)) throw new Error("分隔符不能包含数字、字母、'.'");

  const lastKey = useRef('');

  function change(typed: string) {
    const meant = lastKey.current === 'Delete' ? typed : deleteAcross(delimiter, props.value ?? '', typed);
    const { text, number } = formatPrice(meant, {
      delimiter,
      delimiterDigit,
    });
    onChangeText?.(text, number);
  }

  return (
    <TextInput
      {...props}
      clearVisible={false}
      keyboardType="numeric"
      returnKeyType="done"
      contextMenuHidden
      placeholder={placeholder}
      onKeyPress={event => {
        lastKey.current = event.nativeEvent.key;
        props.onKeyPress?.(event);
      }}
      onChangeText={change}
      containerStyle={[styles.container, { backgroundColor }, containerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  container: { flexGrow: 1, height: 28, borderRadius: 16, paddingHorizontal: 10 },
});
