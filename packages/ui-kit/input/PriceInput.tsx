import { StyleSheet } from 'react-native';
import { TextInput, type TextInputProps } from '../text-input';
import { useComponentColors } from '../theme';
import { formatPrice } from './price';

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

  function change(typed: string) {
    const { text, number } = formatPrice(typed, { delimiter, delimiterDigit });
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
      onChangeText={change}
      containerStyle={[styles.container, { backgroundColor }, containerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  container: { flexGrow: 1, height: 28, borderRadius: 16, paddingHorizontal: 10 },
});
