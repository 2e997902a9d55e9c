/*
 * Pushes a web view screen with a fixed title for either legal text and looks its address up in
 * two places, `common` first.
 */
import { useNavigation } from '@react-navigation/native';
import { useConfig, useKelbrinConfig } from '../config';
import type { RootScreenProps } from '../routes';

/** Functions that open the terms of service and the privacy policy. */
export function useTermsPages() {
  const { serviceUrl, privacyUrl } = useConfig().common;
  const { agreement } = useKelbrinConfig();
  const navigation = useNavigation<RootScreenProps<'WebViewScreen'>['navigation']>();

  const open = (title: string, url = '') => navigation.push('WebViewScreen', { url, title });
  return {
    // With `||` an empty address in `common` falls through to `agreement` as well, which `??`
    // would not do.
    openService: () => open('服务协议', serviceUrl || agreement?.service),
    openPrivacy: () => open('隐私政策', privacyUrl || agreement?.privacy),
  };
}
