import { ApplicationContext } from '@pelloq/ui-kit/application';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { getStatusBarBackgroundColor } from '@pelloq/ui-kit/status-bar';
import { StatusBar } from 'react-native';
import { AgreementNoticeModal } from '../agreement';
import { Colors } from '../look';
import { PermissionModal } from '../permission';
import { PushCommandHandler } from '../push/PushCommandHandler';
import { RootStackNavigator } from '../routes/RootStack';
import { SDKInitProvider } from '../sdk';
import { useApplicationValue } from './applicationValue';
import { GlobalEffects } from './GlobalEffects';
import { setNavigationContainer } from './navigationContainer';

/** Everything that exists only once the user has accepted the privacy terms. */
export function AppShell() {
  return (
    <ApplicationContext value={useApplicationValue()}>
      <StatusBar translucent backgroundColor={getStatusBarBackgroundColor()} barStyle="dark-content" />
      <OverlayHost>
        <SDKInitProvider>
          <RootStackNavigator ref={setNavigationContainer} />
          <GlobalEffects />
          <PushCommandHandler />
        </SDKInitProvider>
        <PermissionModal />
        <AgreementNoticeModal themeColor={Colors.PrimaryColor} />
      </OverlayHost>
    </ApplicationContext>
  );
}
