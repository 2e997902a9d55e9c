/*
 * Body of the dialog that appears after an application for roles, saying that the administrator
 * will decide and which roles were requested.
 */
import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import type { RoleOption } from './role';

/**
 * Names are joined in the order of the array, so "Buyer" and "Auditor" appear as `Buyer |
 * Auditor`. Roles that share a name are each listed.
 */
export const SubmittedMessage = ({ roles }: { roles: RoleOption[] }) => (
  <View style={styles.message}>
    <Text style={styles.text}>您申请开通的角色已发送给企业管理员审核，请耐心等待!</Text>
    <Text style={styles.note}>申请被审核通过后，我们将发短信到您的注册手机号上。请保持手机畅通~</Text>
    <View style={styles.box}>
      <Text style={styles.note}>您申请的角色：</Text>
      <Text style={styles.text}>{roles.map(({ roleName }) => roleName).join(' | ')}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  message: { gap: 8, paddingHorizontal: 20, paddingBottom: 20 },
  text: { fontSize: 14, lineHeight: 22, color: Colors.PrimaryFontColor },
  note: { fontSize: 12, lineHeight: 19, color: Colors.PlaceholderTextColor },
  box: { gap: 4, marginTop: 4, padding: 12, borderRadius: 6, backgroundColor: Colors.PrimaryBgColor },
});
