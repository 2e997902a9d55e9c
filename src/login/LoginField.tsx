/*
 * Puts a TextInput into the bordered box of the login form, with room for a button at its right
 * end. The caller's props are spread first and the fixed ones follow, so a caller's onFocus,
 * onBlur or style is replaced by the one set here.
 */
import { Colors } from '@pelloq/look/colors';
import { TextInput, type TextInputProps } from '@pelloq/ui-kit/text-input';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type LoginFieldProps = TextInputProps & {
  invalid?: boolean;
  /** Shown at the right end of the field. */
  children?: ReactNode;
};

export function LoginField({ invalid = false, children, ...input }: LoginFieldProps) {
  // Drives the focus style. The invalid style comes after it in the list, so a focused field with
  // a wrong value keeps the white background but gets the error border.
  const [focused, setFocused] = useState(false);

  return (
    <View style={[styles.field, focused && styles.focused, invalid && styles.invalid]}>
      <TextInput
        {...input}
        aria-label={input.placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        clearVisible={false}
        containerStyle={styles.input}
        style={styles.text}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
      {children}
    </View>
  );
}

/**
 * The resting border has the colour of the background instead of being absent, so focus or an
 * error only recolours it and the content doesn't shift.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.InputBgColor,
    backgroundColor: Colors.InputBgColor,
  },
  focused: { borderColor: Colors.PrimaryColor, backgroundColor: Colors.White },
  invalid: { borderColor: Colors.ErrorColor },
  input: { flex: 1, alignSelf: 'stretch' },
  // Makes the whole field react to a tap.
  text: { alignSelf: 'stretch', paddingHorizontal: 16 },
});
