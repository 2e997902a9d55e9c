import { useApplicationContext } from '@pelloq/application';

/** Ways out of a tender that depend on what surrounds this package. */
export function useEntries() {
  const { cmdNavigation } = useApplicationContext();

  return {
    /** Opens a screen of a package that only the sibling app has; elsewhere nothing happens. */
    openScreen: (miniApp: string, screen: string, params: object) =>
      cmdNavigation({ action: 'NATIVE_NAVIGATION', data: { name: miniApp, params: { screen, params } } }),

    /** Does nothing when the remote configuration lacks the address. */
    async openPage(url: unknown, title?: string) {
      if (typeof url === 'string' && url) await cmdNavigation({ action: 'OPEN_URL', data: { url, title } });
    },
  };
}
