/*
 * Draws one person as a checkbox row with a picture made from the name, the full name and three
 * lines of details. It keeps no state: the parent passes `checked` and changes the selection in
 * `onPress`.
 */
import { DivideBorderStyles } from '@pelloq/look';
import { splitCharacters } from '@pelloq/look/text';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { AuditUser } from '../routes';

type UserRowProps = { user: AuditUser; checked?: boolean; onPress: () => void };

/**
 * `onPress` receives no value, so the parent has to bind it to the user of this row.
 */
export function SelectableUserRow({ user, checked = false, onPress }: UserRowProps) {
  // Each line starts with its own label, so the lines stay distinct as React keys even if all
  // three values are missing and show 无.
  const lines = [
    `所属组织：${user.organizationName || '无'}`,
    `登录账号：${user.loginName || '无'}`,
    `职位：${user.jobTitle || '无'}`,
  ];
  // The picture takes the last two entries from `splitCharacters`, so a longer name loses its
  // beginning, not its end.
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      aria-label={user.userFullName}
      onPress={onPress}
      style={[styles.row, DivideBorderStyles.bottom]}
    >
      <Icon
        name={checked ? 'icgeneral_checkBox_Disable' : 'iccamera_checkBox'}
        size={20}
        color={checked ? Colors.PrimaryColor : Colors.PlaceholderTextColor}
      />
      <View style={styles.picture}>
        <Text style={styles.initials}>{splitCharacters(user.userFullName).slice(-2).join('')}</Text>
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {user.userFullName || '无'}
        </Text>
        {lines.map(line => (
          <Text key={line} numberOfLines={1} style={styles.line}>
            {line}
          </Text>
        ))}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 16, paddingVertical: 12 },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: 8,
    backgroundColor: Colors.PrimaryColor,
  },
  initials: { fontSize: 18, color: Colors.White },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 15, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  line: { fontSize: 12, lineHeight: 17, color: Colors.PlaceholderTextColor },
});
