import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { TextInput, type TextInputProps } from '../text-input';
import { useComponentColors } from '../theme';
import { deleteDigitBeforeDelimiter, formatPriceInput } from './price';

export type PriceInputProps = Omit<TextInputProps, 'onChangeText'> & {
  /** Called with the formatted text and its numeric value. The caller has to pass the text back as `value`. */
  onChangeText?: (text: string, number: number) => void;
  /** Separator between groups of digits. An empty string disables grouping. */
  delimiter?: string;
  /** Number of digits per group. */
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
    const corrected =
      lastKey.current === 'Delete' ? typed : deleteDigitBeforeDelimiter(delimiter, props.value ?? '', typed);
    const { text, number } = formatPriceInput(corrected, {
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
