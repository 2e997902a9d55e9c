/*
 * Lets the user bind or change a phone number, confirmed by captcha, text message code and login
 * password. All values and handlers come from useModifyCellPhone. The component arranges them in a
 * keyboard-aware scroll area and keeps the submit button in a bar outside it.
 */
import { AppButton } from '@pelloq/business/app-button';
import { BottomBar } from '@pelloq/business/bottom-bar';
import { Colors } from '@pelloq/business/look';
import { withUserRecord } from '@pelloq/business/user-record';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../../routes/types';
import { AccountField } from '../AccountField';
import { useModifyCellPhone } from './useModifyCellPhone';

export const ModifyCellPhoneScreen = withUserRecord(ModifyCellPhone);

function ModifyCellPhone({ navigation }: RootScreenProps<'ModifyCellPhoneScreen'>) {
  const form = useModifyCellPhone();
  const verb = form.hasMobile ? '修改' : '绑定';
  const title = `${verb}手机号`;

  // Sets the title in a layout effect, so it is passed on before the screen is painted. It runs
  // again if hasMobile changes the verb.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // BottomBar is a sibling of the scroll view, so the button does not scroll away with the fields.
  // The error text is passed on just while isPhoneValid is false; otherwise problem is false.
  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={styles.fields}>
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
      </KeyboardAwareScrollView>
      <BottomBar>
        <AppButton
          text={`确认${verb}`}
          disable={form.nextBtnDisable}
          loading={form.isSaving}
          onPress={form.updateMobile}
        />
      </BottomBar>
    </View>
  );
}

/**
 * The gap of 20 separates the groups, while the gap of 1 keeps the two code fields together as one
 * block.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  fields: { gap: 20, paddingVertical: 16 },
  code: { gap: 1 },
});
