/*
 * Changes the login password in two steps on one screen. First the user enters the captcha and the
 * text message code, then the new password twice. useModifyAccountPwd holds the state and swaps
 * the action behind form.proceed, while this component picks the heading, button text and fields
 * by form.isVerified.
 */
import { Colors } from '@pelloq/look';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { AccountField } from '../AccountField';
import { AccountForm } from '../AccountForm';
import { getSmsCodeNotice } from '../useAccountSmsCode';
import { useModifyAccountPwd } from './useModifyAccountPwd';

export const ModifyAccountPwdScreen = withSharedData(signedInUser, ModifyAccountPwd);

function ModifyAccountPwd() {
  const form = useModifyAccountPwd();

  // Both steps put a View with two AccountFields in the same position. The key makes React mount
  // new fields for the second step, where it would otherwise reuse the old ones along with their
  // internal state. The limit of 20 characters is set here, the minimum of 8 in the hook.
  return (
    <AccountForm
      text={form.isVerified ? '确认修改' : '下一步'}
      disable={!form.isReady}
      loading={form.isBusy}
      onPress={form.proceed}
    >
      <View style={styles.heading}>
        <Text style={styles.title}>{form.isVerified ? '设置新密码' : '请先完成身份验证'}</Text>
        {!form.isVerified && <Text style={styles.note}>{getSmsCodeNotice(form.mobile)}</Text>}
      </View>
      {form.isVerified ? (
        <View key="password" style={styles.fields}>
          <AccountField
            value={form.password}
            onChangeText={form.setPassword}
            maxLength={20}
            secureTextEntry
            placeholder="密码由8-20位的数字、字母及字符组成"
          />
          <AccountField
            value={form.passwordConfirm}
            onChangeText={form.setPasswordConfirm}
            maxLength={20}
            secureTextEntry
            placeholder="再次输入密码"
          />
        </View>
      ) : (
        <View style={styles.fields}>
          <AccountField {...form.code.captchaField} />
          <AccountField {...form.code.smsField} />
        </View>
      )}
    </AccountForm>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 6, paddingHorizontal: 16 },
  title: { fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  note: { fontSize: 13, lineHeight: 20, color: Colors.PlaceholderTextColor },
  fields: { gap: 1 },
});
