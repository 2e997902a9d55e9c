/*
 * Collects the data for a new account and starts the registration. The typed fields live in one
 * `form` object, while `useAccountSmsCode` keeps the captcha and text message codes and supplies
 * the props of their two inputs. The button stays disabled until everything is filled in. `submit`
 * then checks the consent and the repeated password before it hands the data to `useRegister`,
 * which also chooses the next screen.
 */
import { Colors, CommonStyles } from '@pelloq/look';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AgreementCheckBox, SubmitButton, useLoginPage } from '../../login';
import type { RootScreenProps } from '../../routes';
import { useAccountSmsCode } from '../useAccountSmsCode';
import { RegisterField } from './RegisterField';
import { useRegister } from './useRegister';

/**
 * Its keys also define what `updateForm` accepts and what `isComplete` requires, so a field added
 * here must be filled in before the form can be sent.
 */
const emptyForm = { loginName: '', mobile: '', password: '', secondPassword: '' };

export function RegisterScreen({ navigation }: RootScreenProps<'RegisterScreen'>) {
  // With a top inset of 47, the content starts at 47 + 88 = 135.
  const { top } = useSafeAreaInsets();
  const { checked, setChecked } = useLoginPage();
  const { onPressRegister, isRegistering } = useRegister();
  const [form, setForm] = useState(emptyForm);
  // Merges into the latest state rather than the rendered one, so two updates before the next
  // render don't undo each other.
  const updateForm = (entry: Partial<typeof emptyForm>) => setForm(current => ({ ...current, ...entry }));

  const { captchaCode, smsCode, captchaField, smsField } = useAccountSmsCode({
    purpose: 'userRegist',
    phoneNumber: form.mobile,
  });
  // Keeps the repeated password out of the request.
  const { secondPassword, ...person } = form;
  // Only tests for empty texts, so one character in each field is enough to enable the button.
  const isComplete = Object.values({ ...form, captchaCode, smsCode }).every(Boolean);

  // Shows one message at a time, consent first. With the box ticked and the passwords 'abc123' and
  // 'abc124', the user sees the mismatch toast and nothing is sent.
  function submit() {
    if (!checked) Toast.info('请阅读并同意《Vantrelo用户服务协议》、《隐私政策》');
    else if (form.password !== secondPassword) Toast.info('两次密码输入不一致，请确认');
    else onPressRegister({ ...person, smsCode });
  }

  return (
    <View style={CommonStyles.container}>
      <KeyboardAwareScrollView contentContainerStyle={[styles.content, { paddingTop: top + 88 }]}>
        <Text role="heading" style={styles.title}>
          注册
        </Text>
        <RegisterField
          title="账号"
          value={form.loginName}
          onChangeText={loginName => updateForm({ loginName })}
          onRequestClear={() => updateForm({ loginName: '' })}
          clearVisible
          maxLength={20}
          placeholder="账号由8-20位字母、数字组合"
        />
        <RegisterField
          title="手机号"
          value={form.mobile}
          onChangeText={mobile => updateForm({ mobile })}
          maxLength={11}
          keyboardType="phone-pad"
          placeholder="请输入手机号"
        />
        <RegisterField title="图形验证码" {...captchaField} maxLength={6} />
        <RegisterField title="短信验证码" {...smsField} maxLength={6} />
        <RegisterField
          title="密码"
          value={form.password}
          onChangeText={password => updateForm({ password })}
          maxLength={20}
          secureTextEntry
          placeholder="请输入密码"
        />
        <RegisterField
          title="确认密码"
          value={secondPassword}
          onChangeText={text => updateForm({ secondPassword: text })}
          maxLength={20}
          secureTextEntry
          placeholder="请再次输入密码"
        />
        <View style={styles.agreement}>
          <AgreementCheckBox checked={checked} onChange={() => setChecked(!checked)} />
        </View>
        <SubmitButton text="注册" disable={!isComplete} loading={isRegistering} onPress={submit} />
        <Touchable role="link" hitSlop={12} onPress={() => navigation.navigate('LoginScreen')} style={styles.login}>
          <Text style={styles.loginText}>已有账号，立即登录</Text>
        </Touchable>
      </KeyboardAwareScrollView>
    </View>
  );
}

/**
 * `flexGrow` stretches short content to the height of the scroll view, so the automatic top margin
 * of `login` pushes the link to the bottom.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignSelf: 'center', width: '100%', maxWidth: 480, paddingHorizontal: 24, paddingBottom: 24 },
  title: { marginBottom: 16, fontSize: 28, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  agreement: { marginTop: 20 },
  login: { alignSelf: 'center', marginTop: 'auto', paddingTop: 24 },
  loginText: { fontSize: 14, color: Colors.PrimaryColor },
});
