import { TextInput } from '@pelloq/ui-kit/text-input';
import { StyleSheet } from 'react-native';
import { Colors } from '../look';

type TypedValueProps = {
  /** What a screen reader calls the field. */
  label: string;
  value?: string;
  placeholder?: string;
  isNumber?: boolean;
  /** Gives the text to keep; nothing or an empty one leaves what stood there. */
  accept: (text: string) => string | undefined;
  onChangeValue: (text: string) => void;
};

/** A field that never shows what its owner would refuse. */
export const TypedValue = ({
  label,
  value = '',
  placeholder = '请输入',
  isNumber,
  accept,
  onChangeValue,
}: TypedValueProps) => (
  <TextInput
    aria-label={label}
    value={value}
    placeholder={placeholder}
    returnKeyType="done"
    // The number pads of some phones have no minus sign.
    keyboardType={isNumber ? 'numbers-and-punctuation' : 'default'}
    clearVisible={false}
    textAlign="right"
    onChangeText={text => {
      const accepted = text && accept(text);
      onChangeValue(text === '' ? '' : accepted || value);
    }}
    containerStyle={styles.field}
    style={styles.text}
  />
);

const styles = StyleSheet.create({
  field: { flex: 1 },
  text: { fontSize: 15, lineHeight: 22, color: Colors.PrimaryFontColor },
});
