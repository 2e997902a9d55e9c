import { createCaptchaUrl } from '@pelloq/forms/captcha';
import { type CaptchaAnswer, useSmsCodeAndCaptchaFields } from '@pelloq/forms/sms-code-and-captcha-fields';
import { getDataOrThrow, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { wasErrorShown } from '@pelloq/http/core';
import { Toast } from '@pelloq/ui-kit/toast';
import { phoneDesensitization } from '@pelloq/ui-kit/validation';
import { useConfig } from '../config';

const common = '/ifs/ostrel/app/common/v1';

type AccountCodeOptions = {
  phoneNumber?: string;
  /** Purpose of the text message code, as named in the service's URL. */
  purpose: 'mobileChange' | 'passwordChange' | 'userRegist' | 'oauthBind';
  /** Whether to verify the captcha with a separate request before requesting the text message code. */
  checksCaptcha?: boolean;
  missingCaptchaText?: string;
  /** Returns the prefix of the key that identifies a captcha picture. */
  captchaPrefix?: () => string;
};

/** Text telling the user which phone number receives the code. */
export const getSmsCodeNotice = (mobile?: string) =>
  mobile ? `请输入 ${phoneDesensitization(mobile)} 收到的短信验证码` : '请先绑定手机号';

/** Captcha and text message code fields that confirm a change of the account. */
export function useAccountSmsCode({
  phoneNumber = '',
  purpose,
  checksCaptcha = false,
  missingCaptchaText = '请先输入图形验证码',
  captchaPrefix = () => 'register-',
}: AccountCodeOptions) {
  const { ostrelUrl } = useConfig().common;
  const verify = useHttpClient({ name: 'ucenter', url: `${common}/captcha/verifyCaptchaCode`, method: 'POST' });
  const sendSMSCode = useHttpClient<ResponseEnvelope>({ name: 'ucenter', url: `${common}/smsCode/${purpose}` });

  async function checkImageCode(captcha: CaptchaAnswer) {
    try {
      getDataOrThrow((await verify({ data: captcha })).data, '验证码发送失败,请重试');
      return true;
    } catch (failure) {
      if (!wasErrorShown(failure)) Toast.fail((failure as Error).message);
      return false;
    }
  }

  return useSmsCodeAndCaptchaFields({
    phoneNumber,
    newCaptcha: () => createCaptchaUrl(ostrelUrl, captchaPrefix()),
    unread: missingCaptchaText,
    async sendCode(captcha) {
      if (checksCaptcha && !(await checkImageCode(captcha))) return undefined;
      return (await sendSMSCode({ params: { phoneNumber, ...captcha } })).data;
    },
  });
}
