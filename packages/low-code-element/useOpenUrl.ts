import { useApplicationContext } from '@pelloq/application';
import { isUrl } from '@pelloq/low-code-core';
import { Toast } from '@pelloq/ui-kit/toast';

/** Returns a function that opens a web link in the app's web page screen. */
export function useOpenUrl() {
  const { cmdNavigation } = useApplicationContext();

  return async function openUrl(url: unknown) {
    if (typeof url !== 'string' || !isUrl(url)) return;
    // Percent-encodes non-ASCII characters, such as Chinese file names, since the app's navigation command rejects
    // them.
    const written = url.trim().replace(/[^!-~]+/g, encodeURIComponent);
    try {
      await cmdNavigation({ action: 'OPEN_URL', data: { url: written } });
    } catch (failure) {
      Toast.info((failure as Error).message);
    }
  };
}
