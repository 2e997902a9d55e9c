/*
 * Draws a row that names what to select and shows the users selected so far. Pressing it calls
 * `onPress`; the row itself neither opens a screen nor stores a selection.
 */
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors } from '../colors';
import type { AuditUser } from '../routes';

type ChoiceRowProps = {
  title: string;
  note?: string;
  /**
   * Only adds the star. The parent has to check that someone was selected.
   */
  required?: boolean;
  users?: AuditUser[];
  onPress: () => void;
};

/**
 * Joins the names with commas, so two users appear as "刘思远,周敏" on one line. A missing or an empty
 * `users` joins to an empty string and shows 请选择 in the placeholder color.
 */
export const UserSelectionRow = ({ title, note, required = false, users = [], onPress }: ChoiceRowProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Text style={styles.title}>
      {required && <Text style={styles.star}>* </Text>}
      {title}
      {note && <Text style={styles.note}>{note}</Text>}
    </Text>
    <Text numberOfLines={1} style={[styles.users, users.length === 0 && styles.note]}>
      {users.map(({ userFullName }) => userFullName).join(',') || '请选择'}
    </Text>
    <Icon name="icnavigation_arrow_right" size={12} color={Colors.PlaceholderTextColor} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingVertical: 8 },
  title: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.PrimaryFontColor },
  star: { color: Colors.DangerColor },
  note: { color: Colors.PlaceholderTextColor },
  users: { flex: 1, minWidth: 90, fontSize: 14, textAlign: 'right', color: Colors.PrimaryFontColor },
});
