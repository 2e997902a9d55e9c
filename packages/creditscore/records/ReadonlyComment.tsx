/*
 * Shows a title and, below it, a text in a shaded box that can be selected for copying but not
 * edited. The text passes through `meaningfulText` first, so a missing one is handled there.
 */
import { meaningfulText } from '@pelloq/look/text';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { FormItemTitle } from '../rules/FormItemList';

/**
 * `must` is only handed on to the title; nothing here checks that a text exists.
 */
type ReadonlyCommentProps = { title: string; must?: boolean; text?: string };

/** Read-only comment that a user has written, with a title above it. */
export const ReadonlyComment = ({ title, must, text }: ReadonlyCommentProps) => (
  <View style={styles.comment}>
    <FormItemTitle title={title} must={must} />
    <Text selectable style={styles.text}>
      {meaningfulText(text)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  comment: { marginHorizontal: 15, marginBottom: 10 },
  text: {
    marginTop: 12,
    padding: 10,
    borderRadius: 3,
    fontSize: 13,
    lineHeight: 20,
    color: Colors.PrimaryFontColor,
    backgroundColor: Colors.PrimaryBgColor,
  },
});
