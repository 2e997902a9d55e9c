import { TextInput } from '@pelloq/ui-kit/text-input';
import { StyleSheet } from 'react-native';
import { Colors } from '../look';

type TypedValueProps = {
  /** Accessibility label of the field. */
  label: string;
  value?: string;
  placeholder?: string;
  isNumber?: boolean;
  /** Corrects the typed text. Return undefined or an empty string to reject the text and keep the previous value. */
  accept: (text: string) => string | undefined;
  onChangeValue: (text: string) => void;
};

/** Text field that rejects invalid input while the user types. */
export const ValidatedTextInput = ({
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
    // Doesn't use a number pad, because on some phones it has no minus sign.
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
