/*
 * Lays out a labelled text area for the assessment comment. The caller owns the text, and the
 * props pass through to the input unchanged.
 */
import { CountedTextArea } from '@pelloq/forms/counted-text-area';
import { FieldLabel } from '@pelloq/forms/required-label';
import { StyleSheet, View } from 'react-native';

type ExplainSectionProps = { value?: string; onChangeValue: (text: string) => void };

export const ExplainSection = (field: ExplainSectionProps) => (
  <View style={styles.section}>
    <FieldLabel text="评价说明" />
    <CountedTextArea {...field} />
  </View>
);

const styles = StyleSheet.create({
  section: { marginHorizontal: 15, marginBottom: 15 },
});
