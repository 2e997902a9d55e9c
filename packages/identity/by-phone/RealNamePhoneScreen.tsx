/*
 * Collects the data for real-name verification by phone, checks it and submits it. The outer
 * component deals with navigation and the caller's callback, while the view holds the entries and
 * knows only the callbacks it is given. An SMS code has to be requested before the form can be
 * submitted, and the two card photos are uploaded beforehand, so the form carries just their IDs.
 * A successful submission goes back to the outer component, which decides how to show it.
 */
import { useApplicationContext } from '@pelloq/application';
import { createCaptchaUrl } from '@pelloq/forms/captcha';
import { useShowMissingField } from '@pelloq/forms/missing-field';
import { useSmsCodeAndCaptchaFields } from '@pelloq/forms/sms-code-and-captcha-fields';
import { CommonStyles } from '@pelloq/look';
import type { AppScreenProps } from '@pelloq/navigation';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { useWrite } from '@pelloq/records/write';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AgreementCheckbox } from '../look/AgreementCheckbox';
import { AuthBottomButton } from '../look/AuthBottomButton';
import { AppURL } from '../paths';
import type { AuthRoutes } from '../routes';
import { IDCardPhotoField } from './IDCardPhotoField';
import { RealNameField } from './RealNameField';
import { checkInput, type MissingEntry, type RealNameForm } from './realNameForm';
import { useRealNamePhoneApi } from './useRealNamePhoneApi';

/**
 * `RealNamePhone` can be used above its definition because function declarations are hoisted. A
 * `const` component would fail here when the module loads.
 */
export const RealNamePhoneScreen = withSharedData(signedInUser, RealNamePhone);

function RealNamePhone({ navigation, route }: AppScreenProps<AuthRoutes, 'RealNamePhoneScreen'>) {
  const { userInfo, refreshUserInfo } = useApplicationContext();
  const { authType, authCallback } = route.params;

  function showResult(success: boolean) {
    if (navigation.isFocused()) {
      // The route's params are passed on whole, so the result screen also receives `authCallback`,
      // which this branch doesn't call.
      navigation.push('AuthenticationResultScreen', { ...route.params, authMethod: 'phone', success });
      return;
    }
    // The user has opened another screen before the response arrived, so a toast replaces the result screen. The user's
    // data is also updated here, because the caller may no longer be waiting for the result.
    Toast.success('认证成功');
    // The callback below doesn't wait for this refresh, and a failed refresh is ignored so that it
    // can't hide the successful verification.
    refreshUserInfo({ id: userInfo.id, idIsVerified: 1 }).catch(ignore);
    authCallback?.(authType, 'phone', success, '');
  }

  return (
    <RealNamePhoneView
      useCaptcha={route.params.useCaptcha}
      onClickPrivacy={() => navigation.push('PhonePrivacyScreen')}
      onSubmitPersonInfo={showResult}
    />
  );
}

type RealNamePhoneViewProps = {
  useCaptcha?: boolean;
  onClickPrivacy: () => void;
  onSubmitPersonInfo: (success: boolean) => void;
};

export function RealNamePhoneView({
  useCaptcha: requiresCaptcha = false,
  onClickPrivacy,
  onSubmitPersonInfo,
}: RealNamePhoneViewProps) {
  const { userInfo, config } = useApplicationContext();
  // The SMS code is left out because the captcha and code hook below owns it. `||` lets an empty
  // `mobile` fall back to `cellPhone`. The phone field is read-only, so if both are empty,
  // `checkInput` stops the submission at that field.
  const [entries, setEntries] = useState<Omit<RealNameForm, 'smsCode'>>({
    name: '',
    idCardNum: '',
    phone: userInfo.mobile || userInfo.cellPhone || '',
    front: '',
    back: '',
    checked: false,
  });
  // Merges into the current state rather than the state of the render that created the callback.
  // An upload that ends after the user has typed a name thus adds its ID without undoing the name.
  const updateEntries = (entry: Partial<typeof entries>) => setEntries(current => ({ ...current, ...entry }));

  const { sendAuthSmsCode, submitPersonInfo, personIdentifySendVerifyCodeTime } = useRealNamePhoneApi();
  const { smsCode, captchaField, smsField } = useSmsCodeAndCaptchaFields({
    phoneNumber: entries.phone,
    // The time is read on each call, so a reloaded captcha is requested with a new value.
    newCaptcha: () => createCaptchaUrl(config.common.agwUrl, `${Date.now()}`, AppURL.REAL_NAME.CAPTCHA),
    unread: requiresCaptcha ? '请先填写图形验证码' : undefined,
    async sendCode(captcha) {
      // Throws if the server refuses, so `success: true` is returned only after a code was
      // requested successfully. It also records the time that `submit` checks.
      await sendAuthSmsCode({ phone: entries.phone, ...captcha });
      return { success: true };
    },
  });
  // Validation, submission and the displayed values all use this merged object, so what is checked
  // is what is sent.
  const form = { ...entries, smsCode };

  const { run, running } = useWrite(
    async () => {
      // A refused submission throws here, so the success callback is skipped and the error is left
      // to `useWrite`.
      await submitPersonInfo(form);
      onSubmitPersonInfo(true);
    },
    { failed: '手机认证失败', subject: 'real-name verification', keepsRows: true },
  );

  // A field is linked to its message by the name given to `placeOf`, which must be the one that
  // `checkInput` returns. The captcha has no such link, as it isn't part of `RealNameForm`.
  const { form: formView, placeOf, tellMissing } = useShowMissingField<keyof RealNameForm>();

  function submit() {
    const noCode: MissingEntry = ['smsCode', '请先获取短信验证码'];
    // `checkInput` sees only whether a code was typed. If the user types 1234 without having
    // requested a code, it returns undefined for an otherwise complete form, and the missing send
    // time then yields `noCode`.
    const missing = checkInput(form) ?? (personIdentifySendVerifyCodeTime ? undefined : noCode);
    if (missing) tellMissing(...missing);
    else run();
  }

  return (
    <View style={CommonStyles.container}>
      <KeyboardAwareScrollView ref={formView} contentContainerStyle={styles.form}>
        <RealNameField
          {...placeOf('name')}
          title="姓名"
          placeholder="请填写身份证上的姓名"
          maxLength={15}
          value={form.name}
          onChangeText={name => updateEntries({ name })}
        />
        <RealNameField
          {...placeOf('idCardNum')}
          title="身份证号"
          placeholder="请填写居民身份证号码"
          maxLength={18}
          value={form.idCardNum}
          onChangeText={idCardNum => updateEntries({ idCardNum })}
        />
        <RealNameField
          {...placeOf('phone')}
          title="手机号"
          note={<Text style={styles.note}>需要使用大陆手机号</Text>}
          placeholder="请填写手机号码"
          readOnly
          value={form.phone}
        />
        {requiresCaptcha && <RealNameField title="图形验证码" {...captchaField} placeholder="请填写图形验证码" />}
        <RealNameField {...placeOf('smsCode')} title="验证码" {...smsField} placeholder="请填写短信验证码" />
        <IDCardPhotoField
          {...placeOf('front')}
          title="身份证人像正面"
          onAttachmentIdChanged={front => updateEntries({ front })}
        />
        <IDCardPhotoField
          {...placeOf('back')}
          title="身份证国徽背面"
          cardSide="back"
          onAttachmentIdChanged={back => updateEntries({ back })}
        />
        <AgreementCheckbox
          {...placeOf('checked')}
          text="我已阅读并同意"
          agreement="《实名认证服务》"
          checked={form.checked}
          onChange={checked => updateEntries({ checked })}
          onOpen={onClickPrivacy}
        />
      </KeyboardAwareScrollView>
      <AuthBottomButton title="提交" loading={running} onPress={submit} />
    </View>
  );
}

const ignore = () => {};

/**
 * The horizontal padding of 15 has to agree with the 30 that `IDCardPhotoField` subtracts from the
 * window's width.
 */
const styles = StyleSheet.create({
  form: { gap: 24, paddingVertical: 20, paddingHorizontal: 15 },
  note: { fontSize: 12, color: Palette.Text.Error },
});
