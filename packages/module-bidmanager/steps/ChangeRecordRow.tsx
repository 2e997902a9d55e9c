/*
 * Renders one line of a step's history: an optional time, its text and an optional link to the
 * change notice. The steps also use it for plain status lines, such as a closed sign-up, by
 * passing no `onOpen`.
 */
import { formatServerDate } from '@pelloq/look/date';
import { Badge } from '@pelloq/ui-kit/badge';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';

type ChangeRecordRowProps = {
  /**
   * Null, undefined and 0 all leave out the date together with the space after it, so the row
   * begins with `content`.
   */
  time?: number | null;
  content?: string;
  /** Whether to show an unread badge on the link to the change notice. */
  isUnread?: boolean;
  /**
   * Without it there is no link, and the badge disappears too because it sits inside the link,
   * whatever `isUnread` says.
   */
  onOpen?: () => void;
};

export const ChangeRecordRow = ({ time, content, isUnread = false, onOpen }: ChangeRecordRowProps) => (
  <View style={styles.row}>
    <Text style={styles.text}>
      {time ? `${formatServerDate(time, 'MM-dd hh:mm')} ` : ''}
      {content}
    </Text>
    {onOpen && (
      <Touchable hitSlop={10} onPress={onOpen}>
        <Text style={[styles.text, styles.link]}>查看变更</Text>
        {isUnread && <Badge type="dot" position="top-right" color={Colors.DangerColor} />}
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  text: { flexShrink: 1, minWidth: 0, fontSize: 13, lineHeight: 20, color: Palette.Text.Subordinate },
  link: { color: Palette.Text.Link },
});
