import { createCaptchaUrl, getCaptchaKeyFromUrl } from '@pelloq/forms/captcha';
import { useVerifyCode } from '@pelloq/forms/sms-code';
import { createSameSignInCheck, useToken } from '@pelloq/http/session';
import { Toast } from '@pelloq/ui-kit/toast';
import { verifyPhoneNumber } from '@pelloq/ui-kit/validation';
import { useRef, useState } from 'react';
import { useConfig } from '../config';
import { clearPreviousUserData } from '../session/previousUser';
import { LoginWay } from './loginWay';
import { type LoginForm, useLoginRequests } from './useLoginRequests';

type LoginFormOptions = {
  /** Opens the next screen. Called one second after a successful login. */
  onLoginSuccess: () => Promise<void>;
};

const fieldProps = {
  [LoginWay.account]: {
    changeLoginWayBtnTitle: '手机号登录',
    accountPlaceHoder: '请输入帐号/手机号',
    accountKeboardType: 'email-address',
    accountMaxLength: 50,
    accountAutoComplete: 'username',
    pwdPlaceHoder: '请输入密码',
    pwdKeboardType: 'email-address',
    pwdMaxLength: 50,
    pwdAutoComplete: 'current-password',
    showVerifyCodeBtn: false,
  },
  [LoginWay.phone]: {
    changeLoginWayBtnTitle: '账号登录',
    accountPlaceHoder: '请输入手机号',
    accountKeboardType: 'phone-pad',
    accountMaxLength: 11,
    accountAutoComplete: undefined,
    pwdPlaceHoder: '请输入验证码',
    pwdKeboardType: 'numeric',
    pwdMaxLength: 4,
    pwdAutoComplete: 'one-time-code',
    showVerifyCodeBtn: true,
  },
} as const;

const emptyFields = { account: '', password: '' };

export function useLoginForm({ onLoginSuccess }: LoginFormOptions) {
  const { ostrelUrl } = useConfig().common;
  const { saveToken } = useToken();
  const { login, sendSMSCode } = useLoginRequests();

  const [loginWay, setLoginWay] = useState(LoginWay.account);
  // Keeps the input of each login method when the user switches between them.
  const [fields, setFields] = useState({ [LoginWay.account]: emptyFields, [LoginWay.phone]: emptyFields });
  const [secret, setSecuret] = useState(true);
  const [captchaCode, setCaptchaCode] = useState('');
  const [captchaKey, setCaptchaKey] = useState(() => createCaptchaUrl(ostrelUrl));
  const [loadingError, setLoadingError] = useState(false);
  const [loading, setLoading] = useState(false);
  // Blocks a second press that arrives before the button has been re-rendered as loading.
  const submitting = useRef(false);

  const { account, password } = fields[loginWay];
  const byPhone = loginWay === LoginWay.phone;

  function updateFields(entry: Partial<typeof emptyFields>) {
    setFields(current => ({ ...current, [loginWay]: { ...current[loginWay], ...entry } }));
  }

  function refreshCaptcha() {
    setCaptchaKey(createCaptchaUrl(ostrelUrl));
    // Clears the user's answer, because the new captcha shows other characters.
    setCaptchaCode('');
    setLoadingError(false);
  }

  async function onPressLogin() {
    if (submitting.current) return;
    submitting.current = true;
    setLoading(true);
    const form: LoginForm = byPhone
      ? {
          loginType: LoginWay.phone,
          mobile: account,
          captchaKey: getCaptchaKeyFromUrl(captchaKey),
          verifyCode: password,
          captchaCode,
        }
      : { loginType: LoginWay.account, loginName: account, password };
    try {
      const { token, palvexCookie } = await login(form);
      clearPreviousUserData(account.trim());
      saveToken({ palvexToken: palvexCookie, accToken: token });
      const isStillSignedIn = createSameSignInCheck();
      await new Promise(resolve => setTimeout(resolve, 1000));
      // Stays on the login screen if the first requests have already rejected the new session. The user has seen that
      // error.
      if (isStillSignedIn()) await onLoginSuccess();
    } catch (failure) {
      Toast.fail((failure as Error).message);
    }
    submitting.current = false;
    setLoading(false);
  }

  async function onPressSMSCode() {
    if (!captchaCode) {
      Toast.info('请先输入图形验证码');
      return undefined;
    }
    const response = await sendSMSCode({ phoneNumber: account, captchaCode, captchaKey });
    if (!response.success) refreshCaptcha();
    return response;
  }
  // The countdown is kept here instead of in the button, so that it continues while the other login method is shown.
  const smsCode = useVerifyCode({ phoneNumber: account, requestCode: onPressSMSCode });

  return {
    ...fieldProps[loginWay],
    loginWay,
    changeLoginWay: () => setLoginWay(byPhone ? LoginWay.account : LoginWay.phone),
    account,
    setAccount: (text: string) => updateFields({ account: text }),
    // Shows no error while the number is still being typed.
    isPhoneValid: !byPhone || account.length < 11 || verifyPhoneNumber(account),
    password,
    setPassword: (text: string) => updateFields({ password: text }),
    secureTextEntry: !byPhone && secret,
    setSecuret,
    captchaKey,
    setCaptchaKey,
    refreshCaptcha,
    captchaCode,
    setCaptchaCode,
    loadingError,
    setLoadingError,
    loading,
    loginBtnDisable: !account || !password || (byPhone && (!captchaCode || !verifyPhoneNumber(account))),
    onPressLogin,
    smsCode,
  };
}
