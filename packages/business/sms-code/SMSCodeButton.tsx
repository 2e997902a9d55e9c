/*
 * Draws a button that asks for a verification code. Its props go to useVerifyCode, which hands
 * back the label, the two busy flags and the press handler; the component turns these into styles
 * and a spinner. It holds no state of its own, so a change to when a code may be asked for belongs
 * in the hook.
 */
import { Button } from '@pelloq/ui-kit/button';
import { ActivityIndicator } from '@pelloq/ui-kit/loading';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { type SMSCodeResult, useVerifyCode } from './useVerifyCode';

export type SMSCodeButtonProps = {
  phoneNumber: string;
  /** Asks for the code; yields nothing when it has told the user itself why none was sent. */
  requestCode: () => Promise<SMSCodeResult | undefined>;
  /** Seconds until another code can be asked for. */
  countDownDur?: number;
  btnTextStyle?: StyleProp<TextStyle>;
  btnContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Laid over btnContainerStyle, and just while btnDisable is true, so it needs to hold no more
   * than what differs.
   */
  btnDisableStyle?: StyleProp<ViewStyle>;
  /**
   * Comes last among the text styles, so it wins over both btnTextStyle and the built-in disabled
   * colour.
   */
  btnTextDisableStyle?: StyleProp<TextStyle>;
};

export function SMSCodeButton({
  phoneNumber,
  requestCode,
  countDownDur,
  btnTextStyle,
  btnContainerStyle,
  btnDisableStyle,
  btnTextDisableStyle,
}: SMSCodeButtonProps) {
  const { loading, btnDisable, btnText, onPress } = useVerifyCode({ phoneNumber, requestCode, countDownDur });

  return (
    <Button
      loading={loading}
      disabled={btnDisable}
      onPress={onPress}
      style={[styles.button, btnContainerStyle]}
      disableStyle={[styles.button, btnContainerStyle, btnDisable && btnDisableStyle]}
    >
      {() => (
        <>
          <Text style={[styles.text, btnTextStyle, btnDisable && [styles.disabledText, btnTextDisableStyle]]}>
            {btnText}
          </Text>
          {loading && <ActivityIndicator size={14} color={Palette.Text.Blue} style={styles.indicator} />}
        </>
      )}
    </Button>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: 'transparent',
  },
  text: { fontSize: 14, color: Palette.Text.Blue },
  disabledText: { color: Palette.Text.Subordinate },
  indicator: { marginLeft: 6 },
});
