import { useNavigation } from '@react-navigation/native';
import { useConfig, useKelbrinConfig } from '../config';

/** Opens the terms that every user agrees to. */
export function useTermsPages() {
  const { serviceUrl, privacyUrl } = useConfig().common;
  const { agreement } = useKelbrinConfig();
  const navigation = useNavigation();

  const open = (title: string, url = '') => navigation.navigate('WebViewScreen', { url, title });
  return {
    openService: () => open('服务协议', serviceUrl || agreement?.service),
    openPrivacy: () => open('隐私政策', privacyUrl || agreement?.privacy),
  };
}
