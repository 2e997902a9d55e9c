/*
 * Lets the user enter the code that was just sent, and request another one once a countdown has
 * run out. `CodeInput` reports each edit, but just complete codes are passed on, so correcting a
 * wrong digit submits again without a button.
 */
import { useCountDown } from '@pelloq/forms/sms-code';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { CodeInput } from './CodeInput';

type WillCodeStepProps = {
  loading: boolean;
  phoneNumber: string;
  /** Called each time all digits of the code have been entered. */
  onSmsCodeInputDown: (code: string) => void;
  /** Sends another code. Resolves to whether it was sent. */
  onResendSms: () => Promise<boolean>;
};

/**
 * Sets both the number of cells and the length at which a code counts as complete, so the two
 * can't diverge.
 */
const codeLength = 4;

export function WillCodeStep({ loading, phoneNumber, onSmsCodeInputDown, onResendSms }: WillCodeStepProps) {
  const { countDown, startCountDown } = useCountDown();
  const start = useEffectEvent(startCountDown);
  // The countdown starts on mounting, because the parent shows this step after a code has been
  // sent. The effect event lets the effect run once without depending on `startCountDown`.
  useEffect(() => start(), []);

  const isWaiting = countDown > 0 || loading;

  return (
    <View style={styles.content}>
      <Text style={styles.title}>请输入验证码</Text>
      <Text style={styles.sentTo}>验证码已发送到{phoneNumber}</Text>
      <CodeInput length={codeLength} onChange={code => code.length === codeLength && onSmsCodeInputDown(code)} />
      <Touchable
        role="button"
        disabled={isWaiting}
        hitSlop={12}
        onPress={async () => {
          // A failed request doesn't restart the countdown, so the user can try again immediately.
          if (await onResendSms()) startCountDown();
        }}
        style={styles.resend}
      >
        <Text style={[styles.resendText, isWaiting && styles.waiting]}>
          {countDown > 0 ? `${countDown}秒后重新获取` : '重新获取'}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingTop: 40, paddingHorizontal: 24 },
  title: { fontSize: 32, fontWeight: '500', color: Palette.Text.Primary },
  sentTo: { marginTop: 12, marginBottom: 32, fontSize: 14, color: Palette.Text.Subordinate },
  resend: { alignSelf: 'flex-end', marginTop: 20 },
  resendText: { fontSize: 14, color: Palette.Text.Blue },
  waiting: { color: Palette.Text.Tip },
});
