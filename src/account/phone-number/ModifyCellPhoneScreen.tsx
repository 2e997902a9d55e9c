/*
 * Binds a first phone number or changes the existing one. useModifyCellPhone checks the input,
 * supplies the code fields and submits the change, while this component turns its state into
 * fields and wording inside AccountForm.
 */
import { signedInUser } from '@pelloq/records/signed-in-user';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../../routes';
import { AccountField } from '../AccountField';
import { AccountForm } from '../AccountForm';
import { useModifyCellPhone } from './useModifyCellPhone';

export const ModifyCellPhoneScreen = withSharedData(signedInUser, ModifyCellPhone);

function ModifyCellPhone({ navigation }: RootScreenProps<'ModifyCellPhoneScreen'>) {
  const form = useModifyCellPhone();
  // Chooses the wording of the header, the first field and the button. With a number on record
  // they read 修改手机号 and 确认修改, without one 绑定手机号 and 确认绑定.
  const verb = form.hasMobile ? '修改' : '绑定';
  const title = `${verb}手机号`;

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // validText holds a message even while the number is fine, so problem must depend on
  // isPhoneValid too. The button stays disabled until number, captcha, text message code and
  // password are filled in and the number is valid.
  return (
    <AccountForm text={`确认${verb}`} disable={form.nextBtnDisable} loading={form.isSaving} onPress={form.updateMobile}>
      <AccountField
        title={title}
        value={form.newMobile}
        onChangeText={form.onChangePhone}
        maxLength={11}
        clearVisible={false}
        keyboardType="phone-pad"
        placeholder={form.hasMobile ? '请输入新手机号' : '请输入手机号'}
        problem={!form.isPhoneValid && form.validText}
      />
      <View style={styles.code}>
        <AccountField {...form.code.captchaField} />
        <AccountField {...form.code.smsField} />
      </View>
      <AccountField
        title="输入登录密码确认"
        value={form.password}
        onChangeText={form.setPassword}
        maxLength={20}
        secureTextEntry
        placeholder="请输入账号的登录密码"
      />
    </AccountForm>
  );
}

const styles = StyleSheet.create({
  code: { gap: 1 },
});
