import { CountedTextArea } from '@pelloq/business/counted-text-area';
import { FieldLabel } from '@pelloq/business/required-label';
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
