import { useState } from 'react';
import { CaptchaPicture } from './captcha';
import { useCaptchaImage } from './captcha/useCaptchaImage';
import { SMSCodeButton, type SMSCodeResult } from './sms-code';

/** The text that the user has read, and the key of its picture. */
export type ReadCaptcha = { captchaCode: string; captchaKey: string };

type CodeFieldsOptions = {
  /** Where the code goes. Empty, no code can be asked for. */
  phoneNumber: string;
  /** Gives the address of a new picture. */
  newCaptcha: () => string;
  /** Told to who asks for a code before reading the picture; without it the picture isn't needed. */
  unread?: string;
  /** Yields nothing when it has told the user itself why no code was sent. */
  sendCode: (captcha: ReadCaptcha) => Promise<SMSCodeResult | undefined>;
};

/**
 * A text-message code, and the captcha that has to be read for it. `captchaField` and `smsField` are the properties of
 * any input that draws `children` at its end.
 */
export function useCodeFields({ phoneNumber, newCaptcha, unread, sendCode }: CodeFieldsOptions) {
  const { captcha, refresh, picture } = useCaptchaImage(newCaptcha);
  const [captchaCode, setCaptchaCode] = useState('');
  const [smsCode, setSmsCode] = useState('');

  /** Another picture shows another text. */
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
      children: <CaptchaPicture {...picture} onRefresh={renewCaptcha} />,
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
