import { captchaPicture } from './captcha';
import { refused } from './envelopes';

const CAPTCHA = '8888';
export const SMS_CODE = '1234';

type CodeQuery = { phoneNumber?: string; captchaKey?: string; captchaCode?: string };

/** Captchas that were shown, and text-message codes that were sent, each for one purpose. */
export function createVerification() {
  const shownCaptchas = new Set<string>();
  const sentCodes = new Set<string>();
  const isCaptcha = (key = '', code = '') => shownCaptchas.has(key) && code === CAPTCHA;

  return {
    drawCaptcha(key: string) {
      shownCaptchas.add(key);
      return captchaPicture(key);
    },
    isCaptcha,

    /** Gives the refusal, if there is one; `problem` is what else speaks against it. */
    sendCode(purpose: string, { phoneNumber, captchaKey, captchaCode }: CodeQuery, problem?: string | false) {
      if (!isCaptcha(captchaKey, captchaCode)) return refused('图形验证码错误');
      if (problem) return refused(problem);
      sentCodes.add(`${purpose} ${phoneNumber}`);
      return undefined;
    },
    isCode: (purpose: string, phoneNumber = '', code = '') =>
      sentCodes.has(`${purpose} ${phoneNumber}`) && code === SMS_CODE,
    /** After its use a code is worth nothing. */
    forgetCode: (purpose: string, phoneNumber: string) => void sentCodes.delete(`${purpose} ${phoneNumber}`),
  };
}

export type Verification = ReturnType<typeof createVerification>;
