/*
 * Lets the user choose among the allowed ways of verification and opens the screen for the chosen
 * one. The outer component turns the choice into navigation and tracking, while the view loads the
 * allowed methods and lists them as cards.
 */
import { CommonStyles } from '@pelloq/look';
import type { AppScreenProps } from '@pelloq/navigation';
import { ScreenHeader } from '@pelloq/navigation/screen-header';
import { getDeviceProfile } from '@pelloq/platform/device';
import { browseTrack } from '@pelloq/tracking/usage';
import { Query } from '@pelloq/ui-kit/query';
import { StyleSheet, View } from 'react-native';
import type { AuthMethod, AuthRoutes, AuthType } from '../routes';
import { useBackInterception } from '../useBackInterception';
import { AuthMethodCard } from './AuthMethodCard';
import { useAllowedAuthMethods } from './useAllowedAuthMethods';

/**
 * Looked up by purpose, then by method: `will` with `phone` opens 'WillPhoneScreen'.
 */
const nextScreens = {
  realName: { face: 'RealNameFaceCardScreen', phone: 'RealNamePhoneScreen' },
  will: { face: 'AuthFaceScreen', phone: 'WillPhoneScreen' },
} as const;

export function AuthenticationScreen({ navigation, route }: AppScreenProps<AuthRoutes, 'AuthenticationScreen'>) {
  // A given `cancelCallback` replaces `goBack`, so the caller then has to leave this screen
  // itself.
  const { authType, cancelCallback } = route.params;

  function verify(method: AuthMethod) {
    // The params travel on unchanged, so callbacks in them reach the next screen. Only real-name
    // verification is tracked as started.
    navigation.push(nextScreens[authType][method], route.params);
    if (authType === 'realName') {
      browseTrack({
        eventKey: 'ev_esign_indentify_start',
        eventName: '发起实名认证次数',
        properties: { appName: getDeviceProfile().appName },
      });
    }
  }

  return (
    <AuthenticationView authType={authType} onBack={cancelCallback ?? (() => navigation.goBack())} onChoose={verify} />
  );
}

type AuthenticationViewProps = { authType: AuthType; onBack: () => void; onChoose: (method: AuthMethod) => void };

export function AuthenticationView({ authType, onBack, onChoose }: AuthenticationViewProps) {
  const { allowedAuthMethods, methodsQuery } = useAllowedAuthMethods(authType);
  // Gets the same handler as the header's back button, so that both ways back end the same way.
  useBackInterception(onBack);

  return (
    <View style={CommonStyles.container}>
      <ScreenHeader title={authType === 'realName' ? '实名认证' : '意愿认证'} onBackPress={onBack} />
      <Query queryResult={methodsQuery}>
        <View style={styles.methods}>
          {allowedAuthMethods.map(method => (
            <AuthMethodCard key={method} method={method} onPress={() => onChoose(method)} />
          ))}
        </View>
      </Query>
    </View>
  );
}

const styles = StyleSheet.create({
  methods: { gap: 24, marginTop: 24, marginHorizontal: 15 },
});
