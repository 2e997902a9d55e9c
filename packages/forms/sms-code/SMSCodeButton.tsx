import { useApplicationContext } from '@pelloq/application';
import { Button } from '@pelloq/ui-kit/button';
import { ActivityIndicator } from '@pelloq/ui-kit/loading';
import { Palette } from '@pelloq/ui-kit/palette';
import { Text } from '@pelloq/ui-kit/text';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { useVerifyCode, type VerifyCodeOptions } from './useVerifyCode';

type ButtonLook = {
  btnTextStyle?: StyleProp<TextStyle>;
  btnContainerStyle?: StyleProp<ViewStyle>;
  btnDisableStyle?: StyleProp<ViewStyle>;
  btnTextDisableStyle?: StyleProp<TextStyle>;
};

export type SMSCodeButtonProps = VerifyCodeOptions & ButtonLook;

export function SMSCodeButton({ phoneNumber, requestCode, countDownDur, ...look }: SMSCodeButtonProps) {
  return <VerifyCodeButton {...look} {...useVerifyCode({ phoneNumber, requestCode, countDownDur })} />;
}

/**
 * Button that requests a text message code, without a countdown of its own. Use it with `useVerifyCode` if the
 * countdown has to continue while the button is hidden.
 */
export function VerifyCodeButton({
  loading,
  btnDisable,
  btnText,
  onPress,
  btnTextStyle,
  btnContainerStyle,
  btnDisableStyle,
  btnTextDisableStyle,
}: ReturnType<typeof useVerifyCode> & ButtonLook) {
  const { primaryColor } = useApplicationContext();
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
          <Text
            style={[
              styles.text,
              { color: primaryColor },
              btnTextStyle,
              btnDisable && [styles.disabledText, btnTextDisableStyle],
            ]}
          >
            {btnText}
          </Text>
          {loading && <ActivityIndicator size={14} color={primaryColor} style={styles.indicator} />}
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
    // This height is easy to hit with a finger. The negative margin lets the button fit into a slightly lower row.
    height: 44,
    marginVertical: -2,
    paddingHorizontal: 16,
    backgroundColor: 'transparent',
  },
  text: { fontSize: 14 },
  disabledText: { color: Palette.Text.Subordinate },
  indicator: { marginLeft: 6 },
});
