/*
 * Shows a comment under a form title, in a text area that can't be edited.
 */
import { CountedTextArea } from '@pelloq/business/counted-text-area';
import { meaningfulText } from '@pelloq/business/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { FormItemTitle } from '../rule-form';

type ReadonlyCommentProps = { title: string; must?: boolean; text?: string };

/**
 * `must` only affects the title: a missing `text` isn't reported here. The change handler does
 * nothing, because the text belongs to the caller.
 */
export const ReadonlyComment = ({ title, must, text }: ReadonlyCommentProps) => (
  <View style={styles.comment}>
    <FormItemTitle title={title} must={must} style={styles.title} />
    <CountedTextArea editable={false} value={meaningfulText(text)} onChangeValue={() => {}} />
  </View>
);

const styles = StyleSheet.create({
  comment: { paddingHorizontal: 15, paddingBottom: 10, backgroundColor: Colors.White },
  title: { marginBottom: 10 },
});
