/*
 * Lays out a form field as a row with a fixed-width title, a star if it is required, and a
 * right-aligned input that takes the remaining width. Clearing the input calls `onChangeText` with
 * an empty text, so the parent's state stays the source of the value.
 */
import { DivideBorderStyles } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { TextInput, type TextInputProps } from '@pelloq/ui-kit/text-input';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';

/**
 * `style` is left out because the row sets its own.
 */
type FormTextRowProps = Omit<TextInputProps, 'style'> & { title: string; required?: boolean };

/** Text field of a form with its title on the left. */
export const FormTextRow = ({ title, required = false, ...input }: FormTextRowProps) => (
  <View style={[styles.row, DivideBorderStyles.bottom]}>
    <Text style={styles.title}>
      {required && <Text style={styles.star}>* </Text>}
      {title}
    </Text>
    <TextInput
      aria-label={title}
      {...input}
      onRequestClear={() => input.onChangeText?.('')}
      containerStyle={styles.field}
      style={styles.text}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52 },
  title: { width: 90, fontSize: 14, color: Colors.PrimaryFontColor },
  star: { color: Colors.ErrorColor },
  field: { flex: 1 },
  text: { minHeight: 38, fontSize: 14, textAlign: 'right', color: Colors.PrimaryFontColor },
});
