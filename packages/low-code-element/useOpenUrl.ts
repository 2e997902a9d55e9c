import { useApplicationContext } from '@pelloq/application';
import { isUrl } from '@pelloq/low-code-core';
import { Toast } from '@pelloq/ui-kit/toast';

/** Opens a page's links in the app's own web page screen. */
export function useOpenUrl() {
  const { cmdNavigation } = useApplicationContext();

  return async function openUrl(url: unknown) {
    if (typeof url !== 'string' || !isUrl(url)) return;
    // Files often have Chinese names, which the app's commands don't take as they are.
    const written = url.trim().replace(/[^!-~]+/g, encodeURIComponent);
    try {
      await cmdNavigation({ action: 'OPEN_URL', data: { url: written } });
    } catch (failure) {
      Toast.info((failure as Error).message);
    }
  };
}
