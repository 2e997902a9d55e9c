/*
 * Shows the avatar, login name and registration time at the top of the profile screen. The time
 * passes through registeredAt, which accepts numbers as well as numeric strings.
 */
import type { UserInfo } from '@pelloq/application';
import { Colors } from '@pelloq/look';
import { formatServerDate } from '@pelloq/look/date';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../Avatar';

export const AccountHeaderCard = ({ user }: { user: UserInfo }) => (
  <View style={styles.card}>
    <Avatar url={user.companyLogoUrl} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.account}>
        账号：{user.loginName}
      </Text>
      <Text style={styles.since}>注册时间：{registeredAt(user.createTime)}</Text>
    </View>
  </View>
);

/** Formats the registration time. Some records contain the timestamp as a string. */
function registeredAt(createTime: UserInfo['createTime']) {
  // A plain number, despite the name. The string "1700000000000" becomes 1700000000000, and a
  // number stays as it is. Undefined or text such as "abc" gives NaN.
  const moment = Number(createTime);
  // Replaces NaN with undefined, so the formatter is never handed an invalid number.
  return formatServerDate(Number.isNaN(moment) ? undefined : moment);
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 20, backgroundColor: Colors.White },
  texts: { flex: 1, gap: 6 },
  account: { fontSize: 16, lineHeight: 23, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  since: { fontSize: 13, lineHeight: 19, color: Colors.PlaceholderTextColor },
});
