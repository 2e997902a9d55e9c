import { CountedTextArea } from '@pelloq/business/counted-text-area';
import { TextArea } from '@pelloq/ui-kit/input';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';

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
      <Text style={styles.title}>评价说明</Text>
      <Field value={value} onChangeValue={onChangeValue} placeholder="请输入" maxLength={200} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: 15, marginBottom: 10 },
  title: { fontSize: 15, lineHeight: 50, color: Colors.PrimaryFontColor },
});
