import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { TextInput, type TextInputProps } from '@pelloq/ui-kit/text-input';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type AccountFieldProps = TextInputProps & {
  title?: string;
  /** Error message, shown in red below the input. */
  problem?: string | false;
  hint?: string;
  /** Shown at the right end of the input. */
  children?: ReactNode;
};

/** Text field of the account forms, with an optional title, hint and error message. */
export const AccountField = ({ title, problem, hint, children, ...input }: AccountFieldProps) => (
  <View style={styles.field}>
    {title && <Text style={styles.title}>{title}</Text>}
    <View style={styles.box}>
      <TextInput
        aria-label={input.placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        onRequestClear={() => input.onChangeText?.('')}
        {...input}
        containerStyle={styles.input}
        style={styles.text}
      />
      {children}
    </View>
    {problem && (
      <Text role="alert" style={[styles.note, styles.problem]}>
        {problem}
      </Text>
    )}
    {hint && <Text style={styles.note}>{hint}</Text>}
  </View>
);

const styles = StyleSheet.create({
  field: { gap: 8 },
  title: { paddingHorizontal: 16, fontSize: 14, lineHeight: 20, color: Colors.PlaceholderTextColor },
  box: { flexDirection: 'row', alignItems: 'center', height: 52, backgroundColor: Colors.White },
  input: { flex: 1, alignSelf: 'stretch' },
  text: { alignSelf: 'stretch', paddingHorizontal: 16, fontSize: 15 },
  note: { paddingHorizontal: 16, fontSize: 12, lineHeight: 18, color: Colors.PlaceholderTextColor },
  problem: { color: Colors.ErrorColor },
});
