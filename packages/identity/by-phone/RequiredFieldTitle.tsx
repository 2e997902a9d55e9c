/*
 * Puts a title marked with an asterisk at the left of a row and any children at the right. The
 * asterisk is nested in the title's text, so it wraps with the title and inherits its size and
 * weight.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Title of a required field. Its children are displayed next to the title. */
export const RequiredFieldTitle = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.title}>
      {title}
      <Text style={styles.mark}>*</Text>
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 16, fontWeight: '500', color: Palette.Text.Primary },
  mark: { color: Palette.Text.Error },
});
