import { ApplicationContext } from '@pelloq/application';
import { ErrorReportContainer } from '@pelloq/error-report/container';
import { Colors } from '@pelloq/look/colors';
import { Colored, ColorInFront } from '@pelloq/look/primary-color';
import { setNavigationContainer } from '@pelloq/navigation/container';
import { OverlayHost } from '@pelloq/ui-kit/overlay-host';
import { UpgradeSetup } from '@pelloq/upgrade';
import { useDeferredValue } from 'react';
import { AgreementNoticeModal } from '../agreement';
import { PermissionModal } from '../permission/PermissionModal';
import { SDKInitProvider } from '../sdk';
import { SignedIn } from '../session';
import { useApplicationValue } from './applicationValue';
import { GlobalEffects } from './GlobalEffects';
import { RootStackNavigator } from './RootStack';

/** Root of the app after the user has accepted the privacy terms. */
export function AppShell() {
  const value = useApplicationValue();
  const { env, version, upgrade } = value.config;
  // Mounts background requests and app-wide dialogs later, so that they don't delay the first screen.
  const isFirstScreenShown = useDeferredValue(true, false);
  const reports = { debug: false, release: `dazozizadavureva@${version}`, dist: '1', environment: env, ignoreErrors };

  return (
    <ErrorReportContainer initParams={reports}>
      <ApplicationContext value={value}>
        <Colored color={value.primaryColor}>
          <OverlayHost Frame={ColorInFront}>
            <SDKInitProvider>
              <RootStackNavigator ref={setNavigationContainer} />
              {isFirstScreenShown && <GlobalEffects />}
              {isFirstScreenShown && upgrade && (
                <UpgradeSetup
                  request={{ ...upgrade, lazy: false, version }}
                  themeColor={Colors.PrimaryColor}
                  showOnceForNormalUpgrade
                />
              )}
            </SDKInitProvider>
            {isFirstScreenShown && (
              <>
                <PermissionModal />
                <SignedIn>
                  <AgreementNoticeModal themeColor={Colors.PrimaryColor} />
                </SignedIn>
              </>
            )}
          </OverlayHost>
        </Colored>
      </ApplicationContext>
    </ErrorReportContainer>
  );
}

const ignoreErrors = ['No error message', '网络错误', 'Network Error'];
