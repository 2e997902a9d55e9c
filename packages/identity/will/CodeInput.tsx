/*
 * Shows a code as a row of cells while a single, nearly invisible text input on top receives the
 * typing. The input's text is kept in `code`, from which the cells take their characters, and
 * passed on to `onChange`.
 */
import { Text } from '@pelloq/ui-kit/text';
import { TextInput } from '@pelloq/ui-kit/text-input';
import { Palette } from '@pelloq/ui-kit/theme';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

type CodeInputProps = {
  /** Number of digits. */
  length: number;
  /** Initial code. */
  value?: string;
  /**
   * Called on every edit, including deletions and incomplete codes. The caller has to check the
   * length.
   */
  onChange: (code: string) => void;
};

export function CodeInput({ length, value = '', onChange }: CodeInputProps) {
  // `value` is read on the first render. Later changes of the prop don't replace what the user has
  // typed.
  const [code, setCode] = useState(value);

  // The cell that the next digit goes into is highlighted: after "12", that's the third one, at
  // place 2. A complete code highlights none.
  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, place) => `cell ${place}`).map((key, place) => (
        <View key={key} style={[styles.cell, place === code.length && styles.next]}>
          <Text style={styles.character}>{code[place]}</Text>
        </View>
      ))}
      <TextInput
        autoFocus
        caretHidden
        aria-label="验证码"
        clearVisible={false}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="sms-otp"
        maxLength={length}
        value={code}
        onChangeText={text => {
          setCode(text);
          onChange(text);
        }}
        containerStyle={StyleSheet.absoluteFill}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  cell: {
    flex: 1,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Palette.Ribs.Divider,
  },
  next: { borderBottomColor: Palette.Theme.Primary },
  character: { fontSize: 32, color: Palette.Text.Primary },
  // Invisible input that covers the whole row, while the cells display the digits. It isn't fully transparent, because
  // iOS ignores taps on transparent views.
  input: { alignSelf: 'stretch', opacity: 0.02 },
});
