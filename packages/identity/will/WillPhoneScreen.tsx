/*
 * Switches between two steps: requesting a code and entering it. `codeSentTo` decides which one is
 * visible, and both steps use the same `sendCode`, so `loading` covers the first request as well
 * as later ones.
 */
import { wasErrorShown } from '@pelloq/http/core';
import { CommonStyles } from '@pelloq/look';
import type { AppScreenProps } from '@pelloq/navigation';
import { useWrite } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { View } from 'react-native';
import type { AuthenticationScreenParams, AuthRoutes } from '../routes';
import { useWillSmsCode } from './useWillSmsCode';
import { WillCodeStep } from './WillCodeStep';
import { WillPhoneStep } from './WillPhoneStep';

export const WillPhoneScreen = ({ route }: AppScreenProps<AuthRoutes, 'WillPhoneScreen'>) => (
  <WillPhoneView {...route.params} />
);

/**
 * Sends an SMS code to the user and verifies it. Passes a correct code to `authCallback`, which decides what happens
 * next.
 */
export function WillPhoneView({ authType, authCallback, extraData }: AuthenticationScreenParams) {
  // Undefined until a code has been sent. The number is kept for display and isn't part of the
  // request.
  const [codeSentTo, setCodeSentTo] = useState<string>();
  const { sendAuthSmsCode, verifyCode } = useWillSmsCode(extraData);
  const { run: sendCode, running: loading } = useWrite(sendAuthSmsCode, {
    done: '验证码发送成功',
    failed: '验证码发送失败',
    keepsRows: true,
  });

  async function verify(code: string) {
    try {
      await verifyCode(code);
    } catch (failure) {
      // Avoids a second message if the HTTP layer has already displayed the error. The screen
      // stays open, so the user can correct the code.
      if (!wasErrorShown(failure)) Toast.fail((failure as Error).message || '接口异常,请重试');
      return;
    }
    // Outside the `try` block, so that an error in the callback isn't reported as a failed
    // verification.
    authCallback?.(authType, 'phone', true, code);
  }

  return (
    <View style={CommonStyles.container}>
      {codeSentTo === undefined ? (
        <WillPhoneStep
          loading={loading}
          setPhoneNumber={async phoneNumber => {
            // The number is stored after a successful request, so a failure leaves the user on the
            // first step.
            if (await sendCode()) setCodeSentTo(phoneNumber);
          }}
        />
      ) : (
        <WillCodeStep loading={loading} phoneNumber={codeSentTo} onSmsCodeInputDown={verify} onResendSms={sendCode} />
      )}
    </View>
  );
}
