/*
 * Collects the name and identity card number that a real-name face check needs. The view keeps
 * both fields in its own state and validates them on submit, and the screen then adds them to the
 * route parameters for `AuthFaceScreen`. From there they reach the request that orders the face
 * check.
 */
import { CommonStyles } from '@pelloq/look';
import type { AppScreenProps } from '@pelloq/navigation';
import { Divider } from '@pelloq/ui-kit/divider';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { Text } from '@pelloq/ui-kit/text';
import { TextInput, type TextInputProps } from '@pelloq/ui-kit/text-input';
import { Palette } from '@pelloq/ui-kit/theme';
import { Toast } from '@pelloq/ui-kit/toast';
import { verifyIDCardNumber } from '@pelloq/ui-kit/validation';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthBottomButton } from '../look/AuthBottomButton';
import type { AuthRoutes } from '../routes';

/**
 * Merges the person into `extraData` last, so the typed values replace a `name` or `idCard` that
 * was passed in, while `bizCode` and `bizType` survive. A missing `extraData` is fine, because
 * spreading undefined adds nothing.
 */
export function RealNameFaceCardScreen({ navigation, route }: AppScreenProps<AuthRoutes, 'RealNameFaceCardScreen'>) {
  return (
    <RealNameFaceCardView
      onNext={person =>
        navigation.push('AuthFaceScreen', { ...route.params, extraData: { ...route.params.extraData, ...person } })
      }
    />
  );
}

/**
 * `onNext` receives only values that passed `submit`: both are filled in and the number has been
 * verified.
 */
type RealNameFaceCardViewProps = { onNext: (person: { name: string; idCard: string }) => void };

export function RealNameFaceCardView({ onNext }: RealNameFaceCardViewProps) {
  const [name, setName] = useState('');
  const [idCard, setIdCard] = useState('');

  // Checks for empty fields first, so that a blank number gets the message about missing data
  // instead of the one about a wrong number. At most one warning appears per press.
  function submit() {
    if (!name || !idCard) Toast.warning('请填写完整信息');
    else if (!verifyIDCardNumber(idCard)) Toast.warning('请填写正确的身份证号码');
    else onNext({ name, idCard });
  }

  return (
    <View style={CommonStyles.container}>
      <KeyboardAwareScrollView contentContainerStyle={styles.form}>
        <Row title="姓名" value={name} placeholder="请填写身份证上的姓名" maxLength={15} onChangeText={setName} />
        <Row title="身份证" value={idCard} placeholder="请填写居民身份证号码" maxLength={18} onChangeText={setIdCard} />
      </KeyboardAwareScrollView>
      <Text style={styles.note}>{'您的个人信息由\nAltorra集团旗下用工平台\nPelloq网为提供保密服务'}</Text>
      <AuthBottomButton title="下一步" onPress={submit} />
    </View>
  );
}

/**
 * `input` is spread first, so the settings below it win over the same props from a caller.
 */
const Row = ({ title, ...input }: TextInputProps & { title: string }) => (
  <>
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <TextInput
        {...input}
        aria-label={title}
        autoCorrect={false}
        autoCapitalize="none"
        clearVisible={false}
        textAlign="right"
        containerStyle={styles.input}
        style={styles.field}
      />
    </View>
    <Divider />
  </>
);

const styles = StyleSheet.create({
  form: { paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', height: 54 },
  title: { width: 80, fontSize: 16, color: Palette.Text.Primary },
  input: { flex: 1, alignSelf: 'stretch' },
  field: { alignSelf: 'stretch' },
  note: { paddingVertical: 16, fontSize: 12, lineHeight: 18, textAlign: 'center', color: Palette.Text.Subordinate },
});
