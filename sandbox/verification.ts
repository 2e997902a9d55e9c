import { createCaptchaPng } from './captcha';
import { failure } from './envelopes';

const CAPTCHA = '8888';
export const SMS_CODE = '1234';

type CodeQuery = { phoneNumber?: string; captchaKey?: string; captchaCode?: string };

/** Creates and checks captchas and text-message codes. Each code is valid for one purpose only. */
export function createVerification() {
  const shownCaptchas = new Set<string>();
  const sentCodes = new Set<string>();
  const isCaptchaSolved = (key = '', code = '') => shownCaptchas.has(key) && code === CAPTCHA;

  return {
    createCaptcha(key: string) {
      shownCaptchas.add(key);
      return createCaptchaPng(key);
    },
    isCaptchaSolved,

    /** Sends a text-message code. Returns an error response if the captcha is wrong or `otherError` is set. */
    sendCode(purpose: string, { phoneNumber, captchaKey, captchaCode }: CodeQuery, otherError?: string | false) {
      if (!isCaptchaSolved(captchaKey, captchaCode)) return failure('图形验证码错误');
      if (otherError) return failure(otherError);
      sentCodes.add(`${purpose} ${phoneNumber}`);
      return undefined;
    },
    isCodeValid: (purpose: string, phoneNumber = '', code = '') =>
      sentCodes.has(`${purpose} ${phoneNumber}`) && code === SMS_CODE,
    /** Called after a code was used, as each code is valid only once. */
    deleteCode: (purpose: string, phoneNumber: string) => void sentCodes.delete(`${purpose} ${phoneNumber}`),
  };
}

export type Verification = ReturnType<typeof createVerification>;
