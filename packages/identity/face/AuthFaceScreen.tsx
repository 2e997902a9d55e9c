/*
 * Takes the user through a face check: shows the tips, asks for consent, then runs the check and
 * opens the result screen. The view owns the consent and starts the check, and the outcome travels
 * up through `onChecked` into the state of `AuthFace`. An effect there opens the result only while
 * the screen is focused. If the check ends without an outcome, for example because its parameters
 * are incomplete, the user stays here and can press the button again.
 */
import { Colors, CommonStyles, LightBackgroundColors } from '@pelloq/look';
import type { AppScreenProps } from '@pelloq/navigation';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { Icon } from '@pelloq/ui-kit/icon';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AgreementCheckbox } from '../look/AgreementCheckbox';
import { AuthBottomButton } from '../look/AuthBottomButton';
import type { AuthenticationScreenParams, AuthRoutes } from '../routes';
import { FaceCheckTips } from './FaceCheckTips';
import { type FaceCheckOutcome, useFaceCheck } from './useFaceCheck';

export const AuthFaceScreen = withSharedData(signedInUser, AuthFace);

function AuthFace({ navigation, route }: AppScreenProps<AuthRoutes, 'AuthFaceScreen'>) {
  const [outcome, setOutcome] = useState<FaceCheckOutcome>();
  const isFocused = useIsFocused();

  // Clears the outcome before navigating. Otherwise, regaining focus after a return from the
  // result screen would push the same result again. As an effect event, it reads the current route
  // parameters without making them dependencies of the effect.
  const showResult = useEffectEvent((checked: FaceCheckOutcome) => {
    setOutcome(undefined);
    navigation.push('AuthenticationResultScreen', { ...route.params, ...checked, authMethod: 'face' });
  });
  // A notification can open another screen during the face check. The result screen then opens when the user comes
  // back.
  useEffect(() => {
    if (isFocused && outcome) showResult(outcome);
  }, [isFocused, outcome]);

  return (
    <AuthFaceView
      {...route.params}
      onClickPrivacy={() => navigation.push('FacePrivacyScreen')}
      onChecked={setOutcome}
    />
  );
}

type AuthFaceViewProps = Pick<AuthenticationScreenParams, 'authType' | 'extraData'> & {
  onClickPrivacy: () => void;
  /**
   * Called once a check on the phone has ended, whether it succeeded or failed, but not if it
   * never started.
   */
  onChecked: (outcome: FaceCheckOutcome) => void;
};

const agreement = '《Tessavik人脸识别服务协议》';

export function AuthFaceView({ authType, extraData, onClickPrivacy, onChecked }: AuthFaceViewProps) {
  // Starts unchecked for each new view. Until it is true, the button only shows a warning and no
  // request is sent.
  const [agreed, setAgreed] = useState(false);
  const { startFaceCheck, checking } = useFaceCheck({ authType, extraData }, onChecked);

  return (
    <View style={CommonStyles.container}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.hint}>
          <Icon name="ictoasts_warm_c" size={20} color={orange} />
          <Text style={styles.hintText}>为保证识别成功率，请遵照以下提示</Text>
        </View>
        <FaceCheckTips />
      </ScrollView>
      <View style={styles.agreement}>
        <AgreementCheckbox
          text="已同意"
          agreement={agreement}
          checked={agreed}
          onChange={setAgreed}
          onOpen={onClickPrivacy}
        />
      </View>
      <AuthBottomButton
        title="开始认证"
        loading={checking}
        onPress={() => (agreed ? startFaceCheck() : Toast.warning(`请先阅读并同意${agreement}`))}
      />
    </View>
  );
}

/**
 * Must stay above `styles`, which reads it as soon as the module loads. The component reads it
 * only when rendering.
 */
const orange = Colors.AccentColor;

const styles = StyleSheet.create({
  content: { gap: 24, padding: 15 },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: LightBackgroundColors.orange,
  },
  hintText: { fontSize: 14, color: orange },
  agreement: { paddingHorizontal: 15, paddingBottom: 16 },
});
