import { captchaKeyOf } from '@pelloq/forms/captcha';
import { useHttpClient } from '@pelloq/http/useHttpClient';
import { Toast } from '@pelloq/ui-kit/toast';
import { md5 } from 'js-md5';
import { AppURL } from '../constants';
import { LoginWay } from './loginWay';

export type LoginForm =
  | { loginType: LoginWay.account; loginName: string; password: string }
  | { loginType: LoginWay.phone; mobile: string; captchaKey: string; verifyCode: string; captchaCode: string };

type LoginReply = { token?: string; palvexCookie?: string };
type SMSCodeQuery = { phoneNumber: string; captchaCode: string; captchaKey: string };
type SMSCodeReply = { code?: number; success?: boolean; message?: string };

export function useLoginRequests() {
  const postLogin = useHttpClient<{ success?: boolean; desc?: string; data?: LoginReply }>({
    name: 'hesper',
    url: AppURL.AUTH.LOGIN,
    method: 'POST',
  });
  const getSMSCode = useHttpClient<SMSCodeReply>({ name: 'ostrel', url: AppURL.AUTH.SMSCODE });

  async function login(form: LoginForm) {
    const { data: reply } = await postLogin({ data: { ...completed(form), agreementFlag: 2 } });
    const { token, palvexCookie = '' } = reply.data ?? {};
    if (reply.success === true && token) return { token, palvexCookie };

    const message = (!reply.success && reply.desc) || '登录失败，请稍后重试';
    Toast.fail(message);
    throw new Error(message);
  }

  /** `captchaKey` takes the address of the picture that the user has read. */
  async function sendSMSCode({ captchaKey, ...query }: SMSCodeQuery) {
    const { data: reply } = await getSMSCode({ params: { ...query, captchaKey: captchaKeyOf(captchaKey) } });
    // The service tells by either sign whether the code was sent.
    return { success: reply.success ?? reply.code === 200, message: reply.message };
  }

  return { login, sendSMSCode };
}

function completed(form: LoginForm): LoginForm {
  if (form.loginType === LoginWay.phone) return { ...form, mobile: form.mobile.trim() };
  return { ...form, loginName: form.loginName.trim(), password: md5(form.password) };
}
