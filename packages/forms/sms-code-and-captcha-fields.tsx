import { useState } from 'react';
import { CaptchaImageButton } from './captcha';
import { useCaptchaImage } from './captcha/useCaptchaImage';
import { SMSCodeButton, type SMSCodeResult } from './sms-code';

/** User's answer to a captcha, and the key of its image. */
export type CaptchaAnswer = { captchaCode: string; captchaKey: string };

type CodeFieldsOptions = {
  /** Number that the code is sent to. While it is invalid, the button is disabled. */
  phoneNumber: string;
  /** Returns the URL of a new captcha image. */
  newCaptcha: () => string;
  /** Message for users who request a code without answering the captcha. If omitted, the captcha is optional. */
  unread?: string;
  /** Requests the text message. Resolves with undefined if it has already shown an error to the user. */
  sendCode: (captcha: CaptchaAnswer) => Promise<SMSCodeResult | undefined>;
};

/**
 * State of two form fields: a code from a text message, and the captcha that protects it. `captchaField` and `smsField`
 * are props for an input that renders `children` at its right end.
 */
export function useSmsCodeAndCaptchaFields({ phoneNumber, newCaptcha, unread, sendCode }: CodeFieldsOptions) {
  const { captcha, refresh, picture } = useCaptchaImage(newCaptcha);
  const [captchaCode, setCaptchaCode] = useState('');
  const [smsCode, setSmsCode] = useState('');

  /** Loads another captcha and clears the old answer. */
  function renewCaptcha() {
    setCaptchaCode('');
    refresh();
  }

  async function requestCode() {
    if (unread && !captchaCode) return { success: false, message: unread };
    return sendCode({ captchaCode, captchaKey: captcha });
  }

  return {
    captchaCode,
    smsCode,
    clear() {
      setSmsCode('');
      renewCaptcha();
    },
    captchaField: {
      value: captchaCode,
      onChangeText: setCaptchaCode,
      maxLength: 5,
      clearVisible: false,
      placeholder: '请输入图形验证码',
      children: <CaptchaImageButton {...picture} onRefresh={renewCaptcha} />,
    },
    smsField: {
      value: smsCode,
      onChangeText: setSmsCode,
      maxLength: 4,
      clearVisible: false,
      keyboardType: 'number-pad',
      autoComplete: 'one-time-code',
      placeholder: '请输入短信验证码',
      children: <SMSCodeButton phoneNumber={phoneNumber} requestCode={requestCode} />,
    },
  } as const;
}
