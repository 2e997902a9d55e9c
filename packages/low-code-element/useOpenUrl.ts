import { useApplicationContext } from '@pelloq/application';
import { isUrl } from '@pelloq/low-code-core';

/** Opens a page's links in the app's own web page screen. */
export function useOpenUrl() {
  const { cmdNavigation } = useApplicationContext();
  return function openUrl(url: unknown) {
    if (typeof url === 'string' && isUrl(url)) cmdNavigation({ action: 'OPEN_URL', data: { url } });
  };
}
