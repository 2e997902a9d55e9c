/*
 * Holds the state behind a button that requests a text message code, and returns it as that
 * button's props. A press calls `requestCode`. Success blocks further presses until `usableAt`,
 * while a failure shows a toast and leaves the button usable.
 */
import { wasErrorShown } from '@pelloq/http/core';
import { getCurrentUnixSeconds, useSecondsUntil } from '@pelloq/ui-kit/countdown';
import { Toast } from '@pelloq/ui-kit/toast';
import { verifyPhoneNumber } from '@pelloq/ui-kit/validation';
import { useState } from 'react';

export type SMSCodeResult = { success?: boolean; message?: string };

export type VerifyCodeOptions = {
  phoneNumber: string;
  /** Requests the text message. Resolves with undefined if it has already shown an error to the user. */
  requestCode: () => Promise<SMSCodeResult | undefined>;
  /** Seconds before another code can be requested. */
  countDownDur?: number;
};

export function useVerifyCode({ phoneNumber, requestCode, countDownDur = 60 }: VerifyCodeOptions) {
  const [loading, setLoading] = useState(false);
  const [usableAt, setUsableAt] = useState(0);
  const secondsLeft = useSecondsUntil(usableAt);
  const counting = secondsLeft > 0;

  async function onPress() {
    if (loading || counting) return;
    setLoading(true);
    // Turns a rejection into a result, so that `loading` is cleared below in this case too.
    // Undefined skips the toast, because the user has already seen the error.
    const result = await requestCode().catch((failure: Error) =>
      wasErrorShown(failure) ? undefined : { success: false, message: failure.message },
    );
    setLoading(false);
    // With the default of 60, the text starts at 59 seconds.
    if (result?.success) setUsableAt(getCurrentUnixSeconds() + countDownDur - 1);
    else if (result) Toast.info(result.message || sendFailed);
  }

  return {
    loading,
    btnDisable: counting || !verifyPhoneNumber(phoneNumber),
    btnText: counting ? `${secondsLeft}秒后重新发送` : '获取验证码',
    onPress,
  };
}

const sendFailed = '发送验证码失败';
