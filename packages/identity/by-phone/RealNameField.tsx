import { Divider } from '@pelloq/ui-kit/divider';
import { TextInput, type TextInputProps } from '@pelloq/ui-kit/text-input';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RequiredFieldTitle } from './RequiredFieldTitle';

type RealNameFieldProps = TextInputProps & {
  title: string;
  /** Content next to the title. */
  note?: ReactNode;
  /** Content at the right end of the field. */
  children?: ReactNode;
};

export const RealNameField = ({ title, note, children, onLayout, ...input }: RealNameFieldProps) => (
  <View onLayout={onLayout}>
    <RequiredFieldTitle title={title}>{note}</RequiredFieldTitle>
    <View style={styles.row}>
      <TextInput
        {...input}
        aria-label={title}
        autoCapitalize="none"
        autoCorrect={false}
        clearVisible={false}
        containerStyle={styles.input}
        style={styles.text}
      />
      {children && <View style={styles.end}>{children}</View>}
    </View>
    <Divider />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 52 },
  input: { flex: 1, alignSelf: 'stretch' },
  // Moves the content to the edge of the field, because the content has a margin of its own.
  end: { marginRight: -16 },
  text: { alignSelf: 'stretch' },
});
