/*
 * Sets up the outermost layer of the app: the HTTP clients, the safe area, the status bar and the
 * privacy gate around the app's content. Importing the module already hands the web hosts and the
 * fss URL from the configuration to their libraries, before anything renders. The component then
 * provides one map of clients to everything below it, the gate included.
 */
import { setTrustedCommandHosts } from '@pelloq/business/command';
import { setFssServerUrl } from '@pelloq/fss/servers';
import { HttpClientContext } from '@pelloq/http/core';
import { PrivacyGate } from '@pelloq/privacy-modal/gate';
import { getStatusBarBackgroundColor } from '@pelloq/ui-kit/status-bar';
import { useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { getConfig, useConfig } from '../config';
import { KEY_PRIVACY_AGREE } from '../constants';
import { AppShell } from './AppShell';
import { createHttpClients } from './clients';
import { PushCommandHandler } from './PushCommandHandler';
import { PrivacyContent } from './privacyContent';

const { webHosts, fss } = getConfig();
setTrustedCommandHosts(webHosts);
setFssServerUrl(fss.url);

export function AppRoot() {
  // Passes the function itself, so that React calls it only for the first render. Calling it here
  // would build a new map on each render, and with it new clients and a changed context value.
  const [clients] = useState(createHttpClients);
  const { serviceUrl, privacyUrl } = useConfig().common;

  return (
    <HttpClientContext value={clients}>
      <SafeAreaProvider>
        <StatusBar translucent backgroundColor={getStatusBarBackgroundColor()} barStyle="dark-content" />
        <PrivacyGate
          storageKey={KEY_PRIVACY_AGREE}
          content={PrivacyContent}
          serviceText="《Vantrelo用户服务协议》"
          serviceUrl={serviceUrl}
          privacyUrl={privacyUrl}
          style={styles.gate}
        >
          <AppShell />
          {/* Outside the app's error boundary, because a remount after an error would open the initial link again. */}
          <PushCommandHandler />
        </PrivacyGate>
      </SafeAreaProvider>
    </HttpClientContext>
  );
}

const styles = StyleSheet.create({
  gate: { backgroundColor: 'rgba(221,221,221,.8)' },
});
