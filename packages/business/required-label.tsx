import { Text, type TextProps } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';
import { Colors } from './look';

/** Stands above a field of a form that has to be filled in. */
export const RequiredLabel = ({ text, onLayout }: Pick<TextProps, 'onLayout'> & { text: string }) => (
  <Text onLayout={onLayout} style={styles.label}>
    <Text style={styles.star}>* </Text>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  label: { marginTop: 16, marginBottom: 10, fontSize: 14, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  star: { color: Colors.ErrorColor },
});
