/*
 * Edits the billing phone number that the previous screen passes in. The header button sends the
 * current input together with the caller's callback to `useInvoicingInfo`, which saves it and goes
 * back.
 */
import { Colors } from '@pelloq/look';
import { StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../../routes';
import { AccountField } from '../AccountField';
import { useHeaderConfirmButton } from '../useHeaderConfirmButton';
import { useInvoicingInfo } from './useInvoicingInfo';

export function ModifyTelScreen({ route: { params } }: RootScreenProps<'ModifyTelScreen'>) {
  // A navigation command can pass a value of any type.
  const givenPhone = typeof params?.phone === 'string' ? params.phone : undefined;
  // An undefined number falls back to the hook's default, an empty string, so the field stays
  // controlled.
  const { phone, setPhone, onPressEditPhone, isSaving } = useInvoicingInfo(givenPhone);
  // Both parameters are optional here: without a callback the save still works, but the caller is
  // not told the new number.
  useHeaderConfirmButton(() => onPressEditPhone(phone, params?.callBack), isSaving);

  return (
    <View style={styles.page}>
      <AccountField
        value={phone}
        onChangeText={setPhone}
        maxLength={15}
        clearVisible={false}
        placeholder="请输入座机电话"
        hint="15个字符，由数字、“-”组成。例如：010-12345678"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 12, backgroundColor: Colors.PrimaryBgColor },
});
