import { captchaKeyOf, newCaptchaAddress } from '@pelloq/forms/captcha';
import { useVerifyCode } from '@pelloq/forms/sms-code';
import { useToken, watchSignIn } from '@pelloq/http/session';
import { Toast } from '@pelloq/ui-kit/toast';
import { verifyPhoneNumber } from '@pelloq/ui-kit/validation';
import { useRef, useState } from 'react';
import { useConfig } from '../config';
import { rememberUser } from '../session/previousUser';
import { LoginWay } from './loginWay';
import { type LoginForm, useLoginRequests } from './useLoginRequests';

type LoginFormOptions = {
  /** Leads away from the login, one second after it has succeeded. */
  onLoginSuccess: () => Promise<void>;
};

const looks = {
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

const noEntries = { account: '', password: '' };

export function useLoginForm({ onLoginSuccess }: LoginFormOptions) {
  const { ostrelUrl } = useConfig().common;
  const { saveToken } = useToken();
  const { login, sendSMSCode } = useLoginRequests();

  const [loginWay, setLoginWay] = useState(LoginWay.account);
  // Each way keeps what was typed into its two fields.
  const [entries, setEntries] = useState({ [LoginWay.account]: noEntries, [LoginWay.phone]: noEntries });
  const [secret, setSecuret] = useState(true);
  const [captchaCode, setCaptchaCode] = useState('');
  const [captchaKey, setCaptchaKey] = useState(() => newCaptchaAddress(ostrelUrl));
  const [loadingError, setLoadingError] = useState(false);
  const [loading, setLoading] = useState(false);
  // Two presses can come before the button has been drawn anew.
  const submitting = useRef(false);

  const { account, password } = entries[loginWay];
  const byPhone = loginWay === LoginWay.phone;

  function enter(entry: Partial<typeof noEntries>) {
    setEntries(current => ({ ...current, [loginWay]: { ...current[loginWay], ...entry } }));
  }

  function refreshCaptcha() {
    setCaptchaKey(newCaptchaAddress(ostrelUrl));
    // Another picture shows another text.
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
          captchaKey: captchaKeyOf(captchaKey),
          verifyCode: password,
          captchaCode,
        }
      : { loginType: LoginWay.account, loginName: account, password };
    try {
      const { token, palvexCookie } = await login(form);
      rememberUser(account.trim());
      saveToken({ palvexToken: palvexCookie, accToken: token });
      const isStillSignedIn = watchSignIn();
      await new Promise(resolve => setTimeout(resolve, 1000));
      // The first requests may have ended the sign-in, and told the user so.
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
    const reply = await sendSMSCode({ phoneNumber: account, captchaCode, captchaKey });
    if (!reply.success) refreshCaptcha();
    return reply;
  }
  // Here and not in the button: a look at the other way to log in doesn't end the countdown.
  const smsCode = useVerifyCode({ phoneNumber: account, requestCode: onPressSMSCode });

  return {
    ...looks[loginWay],
    loginWay,
    changeLoginWay: () => setLoginWay(byPhone ? LoginWay.account : LoginWay.phone),
    account,
    setAccount: (text: string) => enter({ account: text }),
    // No complaint while the number is still being typed.
    isPhoneValid: !byPhone || account.length < 11 || verifyPhoneNumber(account),
    password,
    setPassword: (text: string) => enter({ password: text }),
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
