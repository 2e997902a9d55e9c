/*
 * Lays out the login form and connects it to its state: useLoginForm supplies the fields, the
 * login method and the requests, and useLoginPage the consent to the terms. One layout serves both
 * methods, with texts, limits and keyboards taken from the form and a captcha field added for the
 * phone login. The button and the keyboard's submit key both go through submit, which leads to
 * onPressLogin. After a successful login the form calls onLoginSuccess, which replaces the stack
 * with the screens from getScreensAfterLogin.
 */
import { CaptchaImageButton } from '@pelloq/forms/captcha';
import { VerifyCodeButton } from '@pelloq/forms/sms-code';
import { useStableCallback } from '@pelloq/hooks';
import { Colors } from '@pelloq/look/colors';
import { ConstructionSkyline } from '@pelloq/look/construction-skyline';
import { getOS } from '@pelloq/platform/system';
import { Icon } from '@pelloq/ui-kit/icon';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { Text } from '@pelloq/ui-kit/text';
import type { TextInputHandle } from '@pelloq/ui-kit/text-input';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EnvSwitchOverlay } from '../config';
import { Images } from '../images';
import type { RootScreenProps } from '../routes';
import { AgreementCheckBox } from './AgreementCheckBox';
import { getScreensAfterLogin } from './getScreensAfterLogin';
import { LoginField } from './LoginField';
import { SubmitButton } from './SubmitButton';
import { useLoginForm } from './useLoginForm';
import { useLoginPage } from './useLoginPage';

export function LoginScreen({ navigation, route }: RootScreenProps<'LoginScreen'>) {
  const insets = useSafeAreaInsets();
  const { checked, setChecked } = useLoginPage();
  const form = useLoginForm({
    // Reads the latest route parameters, because a navigation command can set another target during the login.
    onLoginSuccess: useStableCallback(async () => {
      // The route names are those of this navigator. A target that isn't among them is left out,
      // and the main screen opens alone.
      const pages = await getScreensAfterLogin(route.params?.onLoginSuccess, navigation.getState().routeNames);
      // Replaces the whole stack, so that going back doesn't lead to the login. The last page is
      // the visible one: a main screen with a target above it gives index 1, the main screen alone
      // index 0.
      navigation.reset({ index: pages.length - 1, routes: pages });
    }),
  });

  // Is null during the account login, because the captcha field isn't mounted then. The first
  // field relies on this: its next key goes to the captcha if there is one and otherwise straight
  // to the password.
  const captchaField = useRef<TextInputHandle>(null);
  const passwordField = useRef<TextInputHandle>(null);

  // The keyboard of the last field calls this too, where the button's disabled state doesn't help,
  // so the check is repeated here. Incomplete fields end it silently. A missing consent doesn't
  // disable the button but is explained in a toast when the user presses it.
  function submit() {
    if (form.loginBtnDisable) return;
    if (checked) form.onPressLogin();
    else Toast.info('请阅读并同意《Vantrelo用户服务协议》、《隐私政策》');
  }

  const { pwdKeboardType } = form;
  // On Android the password field gets the default keyboard in place of 'email-address'. The code
  // field of the phone login keeps 'numeric' on every system, and so does the password field its
  // 'email-address' elsewhere.
  const secondKeyboard = getOS() === 'android' && pwdKeboardType === 'email-address' ? 'default' : pwdKeboardType;

  // The first and the last field take their placeholder as key, so a change of login method mounts
  // new ones. Their text survives because it is held in the form. The top inset is added to the
  // padding to keep the logo clear of the status bar: an inset of 44 gives 120.
  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={[styles.content, { paddingTop: insets.top + 76 }]}>
        <Image source={Images.icon_logo} style={styles.logo} />
        <View style={styles.heading}>
          <Text role="heading" style={styles.title}>
            登录
          </Text>
          {/* With a key, the second tap of a double tap doesn't undo the first. */}
          <Touchable key={form.changeLoginWayBtnTitle} hitSlop={12} onPress={form.changeLoginWay}>
            <Text style={styles.otherWay}>{form.changeLoginWayBtnTitle}</Text>
          </Touchable>
        </View>

        {/* Gives each login method its own input. Browsers fail when a used input changes its keyboard type. */}
        <LoginField
          key={form.accountPlaceHoder}
          value={form.account}
          onChangeText={form.setAccount}
          placeholder={form.accountPlaceHoder}
          keyboardType={form.accountKeboardType}
          maxLength={form.accountMaxLength}
          autoComplete={form.accountAutoComplete}
          invalid={!form.isPhoneValid}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => (captchaField.current ?? passwordField.current)?.focus()}
        />
        {!form.isPhoneValid && <Text style={styles.error}>请输入正确的手机号码</Text>}

        {form.showVerifyCodeBtn && (
          <LoginField
            ref={captchaField}
            value={form.captchaCode}
            onChangeText={form.setCaptchaCode}
            placeholder="请输入图形验证码"
            maxLength={5}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => passwordField.current?.focus()}
          >
            <CaptchaImageButton
              address={form.captchaKey}
              failed={form.loadingError}
              onFailed={() => form.setLoadingError(true)}
              onRefresh={form.refreshCaptcha}
            />
          </LoginField>
        )}

        <LoginField
          key={form.pwdPlaceHoder}
          ref={passwordField}
          value={form.password}
          onChangeText={form.setPassword}
          placeholder={form.pwdPlaceHoder}
          keyboardType={secondKeyboard}
          maxLength={form.pwdMaxLength}
          autoComplete={form.pwdAutoComplete}
          secureTextEntry={form.secureTextEntry}
          onSubmitEditing={submit}
        >
          {form.showVerifyCodeBtn ? (
            <VerifyCodeButton {...form.smsCode} />
          ) : (
            <Touchable
              aria-label={form.secureTextEntry ? '显示密码' : '隐藏密码'}
              onPress={() => form.setSecuret(!form.secureTextEntry)}
              style={styles.eye}
            >
              <Icon
                name={form.secureTextEntry ? 'icic_bukejian' : 'icic_kejian'}
                size={20}
                color={Colors.PlaceholderTextColor}
              />
            </Touchable>
          )}
        </LoginField>

        <SubmitButton text="登录" disable={form.loginBtnDisable} loading={form.loading} onPress={submit} />
        <AgreementCheckBox checked={checked} onChange={() => setChecked(!checked)} />
        <ConstructionSkyline />
      </KeyboardAwareScrollView>
      <EnvSwitchOverlay />
    </View>
  );
}

/**
 * The content fills a narrow screen and becomes a centred column on a wide one: at a width of 1000
 * it takes 480 and leaves 260 on each side. The error's negative margin reduces the gap of 16 to
 * 8, which ties it to the field above. The eye button's height of 52 is the field's 54 without its
 * two borders.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  content: { flexGrow: 1, alignSelf: 'center', width: '100%', maxWidth: 480, paddingHorizontal: 28, gap: 16 },
  logo: { width: 72, height: 72 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 24,
    marginBottom: 12,
  },
  title: { fontSize: 28, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  otherWay: { fontSize: 15, color: Colors.PrimaryColor },
  error: { marginTop: -8, paddingLeft: 16, fontSize: 12, color: Colors.ErrorColor },
  eye: { height: 52, paddingHorizontal: 16, justifyContent: 'center' },
});
