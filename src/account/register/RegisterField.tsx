/*
 * Draws one row of a form: a title of fixed width, a text input that fills the rest, and optional
 * content at the right end.
 */
import { Colors, DivideBorderStyles } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { TextInput, type TextInputProps } from '@pelloq/ui-kit/text-input';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type RegisterFieldProps = TextInputProps & {
  title: string;
  /** Shown at the right end of the field. */
  children?: ReactNode;
};

/**
 * The order of the input's props matters. The defaults stand before `{...input}`, so a caller can
 * override them, for example `clearVisible`. The two styles stand after it, so a caller's own
 * `containerStyle` or `style` has no effect.
 */
export const RegisterField = ({ title, children, ...input }: RegisterFieldProps) => (
  <View style={[styles.row, DivideBorderStyles.bottom]}>
    <Text style={styles.title}>{title}</Text>
    <TextInput
      aria-label={title}
      autoCapitalize="none"
      autoCorrect={false}
      clearVisible={false}
      {...input}
      containerStyle={styles.input}
      style={styles.text}
    />
    {children && <View style={styles.end}>{children}</View>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 54 },
  title: { width: 82, fontSize: 15, color: Colors.PrimaryFontColor },
  input: { flex: 1, alignSelf: 'stretch' },
  // Cancels the children's own padding, so that they end where the row ends.
  end: { marginRight: -16 },
  text: { alignSelf: 'stretch', fontSize: 15 },
});
