/*
 * Displays the phone number on record and a button that requests the code. The user can't edit the
 * number: it comes from the identity service and is handed to the parent when the button is
 * pressed.
 */
import { Divider } from '@pelloq/ui-kit/divider';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';
import { AuthBottomButton } from '../look/AuthBottomButton';
import { useAuthUserInfo } from '../user/useAuthUserInfo';

type WillPhoneStepProps = {
  /**
   * True while a code is being requested.
   */
  loading: boolean;
  /** Called with the phone number when the user requests an SMS code. */
  setPhoneNumber: (phoneNumber: string) => void;
};

export function WillPhoneStep({ loading, setPhoneNumber }: WillPhoneStepProps) {
  const { userInfo } = useAuthUserInfo();
  // `||` also skips empty strings: with an `idMobile` of "" and a `bankPhone` of "13900000009",
  // the latter is displayed. While the identity data is loading, the number is empty.
  const phoneNumber = userInfo.idMobile || userInfo.bankPhone || '';

  return (
    <>
      <View style={styles.content}>
        <Text style={styles.title}>短信验证码认证</Text>
        <View style={styles.row}>
          <Text style={styles.prefix}>0086</Text>
          <Text style={styles.number}>{phoneNumber}</Text>
        </View>
        <Divider />
      </View>
      <AuthBottomButton title="获取验证码" loading={loading} onPress={() => setPhoneNumber(phoneNumber)} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingTop: 40, paddingHorizontal: 24 },
  title: { fontSize: 32, fontWeight: '500', color: Palette.Text.Primary },
  row: { flexDirection: 'row', gap: 16, marginTop: 48, paddingBottom: 14 },
  prefix: { fontSize: 18, color: Palette.Text.Subordinate },
  number: { fontSize: 18, color: Palette.Text.Primary },
});
