import { startBackgroundTimer } from '@pelloq/platform/background-timer';
import { Toast } from '@pelloq/ui-kit/toast';
import { verifyPhoneNumber } from '@pelloq/ui-kit/validation';
import { useState } from 'react';

export type SMSCodeResult = { success?: boolean; message?: string };

type VerifyCodeOptions = {
  phoneNumber: string;
  /** Yields nothing when it has told the user itself why no code was sent. */
  requestCode: () => Promise<SMSCodeResult | undefined>;
  /** Seconds until another code can be asked for. */
  countDownDur?: number;
};

export function useVerifyCode({ phoneNumber, requestCode, countDownDur = 60 }: VerifyCodeOptions) {
  const [loading, setLoading] = useState(false);
  const [secondsLeft, setSecondsLeft] = useState(0);
  const counting = secondsLeft > 0;

  // Goes on when the screen goes away: the timer ends by itself.
  function startCounting() {
    let left = countDownDur - 1;
    setSecondsLeft(left);
    const stop = startBackgroundTimer(() => {
      left -= 1;
      setSecondsLeft(left);
      if (left <= 0) stop();
    }, 1000);
  }

  async function onPress() {
    if (loading || counting) return;
    setLoading(true);
    const result = await requestCode().catch((failure: Error): SMSCodeResult => ({ message: failure.message }));
    setLoading(false);
    if (result?.success) startCounting();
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
