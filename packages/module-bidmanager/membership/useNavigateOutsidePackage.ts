import { useApplicationContext } from '@pelloq/application';

/** Returns functions that open screens and web pages outside of this package. */
export function useNavigateOutsidePackage() {
  const { cmdNavigation } = useApplicationContext();

  return {
    /** Opens a screen of a package that exists only in the Tandrel app. Does nothing in other apps. */
    openScreen: (miniApp: string, screen: string, params: object) =>
      cmdNavigation({ action: 'NATIVE_NAVIGATION', data: { name: miniApp, params: { screen, params } } }),

    /** Opens a web page. Does nothing if `url` is missing in the remote configuration. */
    async openPage(url: unknown, title?: string) {
      if (typeof url === 'string' && url) await cmdNavigation({ action: 'OPEN_URL', data: { url, title } });
    },
  };
}
