/*
 * Opens the two legal texts in the web view screen, preferring the address in the build's settings
 * over the one in the stored remote configuration.
 */
import { useNavigation } from '@react-navigation/native';
import { useConfig, useRemoteConfig } from '../config';
import type { RootScreenProps } from '../routes';

/** Functions that open the terms of service and the privacy policy. */
export function useOpenTermsAndPrivacy() {
  const { serviceUrl, privacyUrl } = useConfig().common;
  const { agreement } = useRemoteConfig();
  const navigation = useNavigation<RootScreenProps<'WebViewScreen'>['navigation']>();

  // The default covers the case that neither source has an address, so the screen always gets a
  // string.
  const open = (title: string, url = '') => navigation.push('WebViewScreen', { url, title });
  return {
    openService: () => open('服务协议', serviceUrl || agreement?.service),
    openPrivacy: () => open('隐私政策', privacyUrl || agreement?.privacy),
  };
}
