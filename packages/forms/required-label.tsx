/*
 * Form labels in one style, with an optional red star before the text for required fields.
 */
import { Colors } from '@pelloq/look';
import { Text, type TextProps } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';

/**
 * `onLayout` goes to the outer text, so a form can learn the label's position.
 */
type FieldLabelProps = Pick<TextProps, 'onLayout'> & { text: string; required?: boolean };

/** Label above a text area or the attachments of a form. */
export const FieldLabel = ({ text, required = false, onLayout }: FieldLabelProps) => (
  <Text onLayout={onLayout} style={styles.label}>
    {required && <Text style={styles.star}>* </Text>}
    {text}
  </Text>
);

/**
 * `required` is left out of the props because the spread after it would override it.
 */
export const RequiredLabel = (props: Omit<FieldLabelProps, 'required'>) => <FieldLabel required {...props} />;

const styles = StyleSheet.create({
  label: { marginTop: 16, marginBottom: 10, fontSize: 14, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  star: { color: Colors.ErrorColor },
});
