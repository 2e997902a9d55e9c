/*
 * Shows an e-mail field and a masked password field, and adds a confirm button to the header. The
 * texts live in local state, and pressing the button only shows a failure toast.
 */
import { Colors } from '@pelloq/look';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountField } from '../AccountField';
import { useHeaderConfirmButton } from '../useHeaderConfirmButton';

/** Unfinished screen that saves nothing. It can only be opened by a navigation command. */
export function BindAccountEmailScreen() {
  // Both fields are controlled: typed text stays visible because each change is written back to
  // this state.
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  useHeaderConfirmButton(() => Toast.fail('hooks业务还没写'));

  return (
    <View style={styles.page}>
      <AccountField title="绑定邮箱" value={email} onChangeText={setEmail} maxLength={6} placeholder="请输入邮箱地址" />
      <AccountField
        title="输入登录密码确认"
        value={password}
        onChangeText={setPassword}
        maxLength={6}
        secureTextEntry
        placeholder="请输入账号的登录密码"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 20, paddingTop: 16, backgroundColor: Colors.PrimaryBgColor },
});
