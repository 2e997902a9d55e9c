import { AppButton } from '@pelloq/business/app-button';
import { BottomBar } from '@pelloq/business/bottom-bar';
import { Colors } from '@pelloq/business/look';
import { withUserRecord } from '@pelloq/business/user-record';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { AccountField } from '../AccountField';
import { codeNotice } from '../useAccountCode';
import { useModifyAccountPwd } from './useModifyAccountPwd';

export const ModifyAccountPwdScreen = withUserRecord(ModifyAccountPwd);

function ModifyAccountPwd() {
  const form = useModifyAccountPwd();

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <Text style={styles.title}>{form.isVerified ? '设置新密码' : '请先完成身份验证'}</Text>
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
          <>
            <Text style={styles.note}>{codeNotice(form.mobile)}</Text>
            <View style={styles.fields}>
              <AccountField {...form.code.captchaField} />
              <AccountField {...form.code.smsField} />
            </View>
          </>
        )}
      </KeyboardAwareScrollView>
      <BottomBar>
        <AppButton
          text={form.isVerified ? '确认修改' : '下一步'}
          disable={!form.isReady}
          loading={form.isBusy}
          onPress={form.proceed}
        />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { paddingVertical: 20 },
  title: { paddingHorizontal: 16, fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  note: {
    marginTop: 6,
    paddingHorizontal: 16,
    fontSize: 13,
    lineHeight: 20,
    color: Colors.PlaceholderTextColor,
  },
  fields: { gap: 1, marginTop: 16 },
});
