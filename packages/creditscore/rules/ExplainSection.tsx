import { CountedTextArea } from '@pelloq/business/counted-text-area';
import { FieldLabel } from '@pelloq/business/required-label';
import { TextArea } from '@pelloq/ui-kit/input';
import { StyleSheet, View } from 'react-native';

type ExplainSectionProps = {
  value?: string;
  onChangeValue: (text: string) => void;
  /** Keeps the beginning of a text that is too long, in place of refusing it. */
  cutsLongText?: boolean;
};

export function ExplainSection({ value = '', onChangeValue, cutsLongText = false }: ExplainSectionProps) {
  const Field = cutsLongText ? TextArea : CountedTextArea;
  return (
    <View style={styles.section}>
      <FieldLabel text="评价说明" />
      <Field value={value} onChangeValue={onChangeValue} placeholder="请输入" maxLength={200} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: 15, marginBottom: 15 },
});
