/*
 * Nests the app-wide providers and mounts the navigator inside them. One context value, built at
 * the top, supplies the error reports, the primary colour and the upgrade request, and is what the
 * screens read from the context. The navigator belongs to the first render, while the effects, the
 * upgrade check and the dialogs follow in a deferred one.
 */
import { ApplicationContext } from '@pelloq/application';
import { ErrorReportContainer } from '@pelloq/error-report/container';
import { Colors } from '@pelloq/look/colors';
import { FocusedScreenColorProvider, PrimaryColorProvider } from '@pelloq/look/primary-color';
import { setNavigationContainer } from '@pelloq/navigation/container';
import { OverlayHost } from '@pelloq/ui-kit/overlay-host';
import { UpgradeSetup } from '@pelloq/upgrade';
import { useDeferredValue } from 'react';
import { AgreementNoticeModal } from '../agreement';
import { PermissionModal } from '../permission/PermissionModal';
import { SDKInitProvider } from '../sdk';
import { SignedInOnly } from '../session';
import { GlobalEffects } from './GlobalEffects';
import { RootStackNavigator } from './RootStack';
import { useApplicationContextValue } from './useApplicationContextValue';

/** Root of the app after the user has accepted the privacy terms. */
export function AppShell() {
  const value = useApplicationContextValue();
  // `upgrade` can be missing from the configuration, in which case the upgrade check below isn't
  // mounted.
  const { env, version, upgrade } = value.config;
  // Mounts background requests and app-wide dialogs later, so that they don't delay the first screen.
  const isFirstScreenShown = useDeferredValue(true, false);
  const reports = { debug: false, release: `dazozizadavureva@${version}`, dist: '1', environment: env, ignoreErrors };

  return (
    <ErrorReportContainer initParams={reports}>
      <ApplicationContext value={value}>
        <PrimaryColorProvider color={value.primaryColor}>
          <OverlayHost Frame={FocusedScreenColorProvider}>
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
                <SignedInOnly>
                  <AgreementNoticeModal themeColor={Colors.PrimaryColor} />
                </SignedInOnly>
              </>
            )}
          </OverlayHost>
        </PrimaryColorProvider>
      </ApplicationContext>
    </ErrorReportContainer>
  );
}

/**
 * Messages that the error reports leave to be ignored. The last one is the text that axios gives
 * to a request without a response. The constant can stand below the component, because it is set
 * before the first render.
 */
const ignoreErrors = ['No error message', '网络错误', 'Network Error'];
