/*
 * Sends the SMS code request and the submission of the real-name form, and keeps the two times
 * that go with it. Both functions throw when a request is refused, so callers can treat a normal
 * return as success.
 */
import { getDataOrThrow, useHttpClient } from '@pelloq/http';
import { toWriteRequest } from '@pelloq/records/write';
import { useState } from 'react';
import { AppURL } from '../paths';
import { useAuthFrom } from '../user/useAuthFrom';
import type { RealNameForm } from './realNameForm';

type CodeRequest = { phone: string; captchaKey: string; captchaCode: string };

const now = () => String(Date.now());

/**
 * Returns the functions that send the requests of the real-name form. The submission includes the times when the form
 * was opened and when the last SMS code was sent.
 */
export function useRealNamePhoneApi() {
  const { AUTH_FROM } = useAuthFrom();
  const getCode = useHttpClient({ name: 'agw', url: AppURL.REAL_NAME.SMS_CODE });
  const submit = useHttpClient(toWriteRequest({ name: 'agw', url: AppURL.REAL_NAME.SUBMIT }));
  // React calls `now` for the first render only, so the start time stays the same while the form
  // is open.
  const [personIdentifyActionStartTime] = useState(now);
  const [personIdentifySendVerifyCodeTime, setCodeTime] = useState<string>();

  return {
    personIdentifySendVerifyCodeTime,

    async sendAuthSmsCode({ phone, ...captcha }: CodeRequest) {
      getDataOrThrow((await getCode({ params: { phoneNumber: phone, ...captcha } })).data, '验证码发送失败,请重试');
      // Reached only after a successful request, so a failed resend keeps the earlier time.
      setCodeTime(now());
    },

    async submitPersonInfo({ name, idCardNum, phone, smsCode, front, back }: RealNameForm) {
      // Run `checkInput` first: `Number` turns '42' into 42, but an empty photo ID into 0.
      const person = {
        from: AUTH_FROM,
        name,
        idCardNumber: idCardNum,
        phone,
        code: smsCode,
        idCardFontFileId: Number(front),
        idCardBackFileId: Number(back),
        personIdentifyActionStartTime,
        personIdentifySendVerifyCodeTime,
      };
      getDataOrThrow((await submit({ data: person })).data);
    },
  };
}
