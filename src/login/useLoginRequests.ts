/*
 * Posts the login form and requests text message codes, and reduces both responses to what a
 * caller needs. `login` passes the form through `toRequestBody`, then either resolves with a token
 * and cookie or shows a toast and throws. `sendSMSCode` resolves even when the service refuses, so
 * its caller has to check `success` and display `message` itself.
 */
import { getCaptchaKeyFromUrl } from '@pelloq/forms/captcha';
import { useHttpClient } from '@pelloq/http/useHttpClient';
import { Toast } from '@pelloq/ui-kit/toast';
import { md5 } from 'js-md5';
import { AppURL } from '../constants';
import { LoginWay } from './loginWay';

export type LoginForm =
  | { loginType: LoginWay.account; loginName: string; password: string }
  | { loginType: LoginWay.phone; mobile: string; captchaKey: string; verifyCode: string; captchaCode: string };

type LoginResult = { token?: string; palvexCookie?: string };
type SMSCodeQuery = { phoneNumber: string; captchaCode: string; captchaKey: string };
type SMSCodeResponse = { code?: number; success?: boolean; message?: string };

export function useLoginRequests() {
  const postLogin = useHttpClient<{ success?: boolean; desc?: string; data?: LoginResult }>({
    name: 'hesper',
    url: AppURL.AUTH.LOGIN,
    method: 'POST',
  });
  const getSMSCode = useHttpClient<SMSCodeResponse>({ name: 'ostrel', url: AppURL.AUTH.SMSCODE });

  async function login(form: LoginForm) {
    const { data: body } = await postLogin({ data: { ...toRequestBody(form), agreementFlag: 2 } });
    const { token, palvexCookie = '' } = body.data ?? {};
    if (body.success === true && token) return { token, palvexCookie };

    // `desc` counts only when `success` isn't truthy. A response with `success: true` but no token
    // also fails, and then gets the general text, because its `desc` needn't describe an error.
    const message = (!body.success && body.desc) || '登录失败，请稍后重试';
    Toast.fail(message);
    throw new Error(message);
  }

  /** Requests a text message code. `captchaKey` is the URL of the captcha picture that the user has solved. */
  async function sendSMSCode({ captchaKey, ...query }: SMSCodeQuery) {
    const { data: body } = await getSMSCode({ params: { ...query, captchaKey: getCaptchaKeyFromUrl(captchaKey) } });
    // Depending on the case, the service reports success in `success` or in `code`.
    return { success: body.success ?? body.code === 200, message: body.message };
  }

  return { login, sendSMSCode };
}

function toRequestBody(form: LoginForm): LoginForm {
  // The union's `loginType` decides which fields exist. The password is hashed untrimmed, so a
  // space at its end counts, unlike one around the login name.
  if (form.loginType === LoginWay.phone) return { ...form, mobile: form.mobile.trim() };
  return { ...form, loginName: form.loginName.trim(), password: md5(form.password) };
}
