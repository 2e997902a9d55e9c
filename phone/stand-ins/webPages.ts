import type CookieManagerPackage from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';

/** What web pages keep, by their sites, and what React Native's own requests do. */
export const cookies = new Map<string, string[]>();

export const ownRequests = 'own requests';

export const CookieManager: Pick<typeof CookieManagerPackage, 'clearAllStores'> = {
  async clearAllStores() {
    for (const site of cookies.keys()) if (site !== ownRequests) cookies.delete(site);
    return true;
  },
};

/** Android keeps all in one store, iOS apart. */
export function clearCookies(callback: (cleared: boolean) => void) {
  if (Platform.OS === 'android') cookies.clear();
  else cookies.delete(ownRequests);
  callback(true);
}

type View = { injectedJavaScriptBeforeContentLoaded: string };

/** Comes to an address as a phone's web view does; returns the window that the page's own scripts find. */
export function visit(address: string, { injectedJavaScriptBeforeContentLoaded }: View) {
  const { origin } = new URL(address);
  const kept = cookies.get(origin) ?? [];
  cookies.set(origin, kept);
  const document = {
    set cookie(text: string) {
      kept.push(text);
    },
  };
  const page: Record<string, unknown> = {};
  new Function('window', 'document', 'location', injectedJavaScriptBeforeContentLoaded)(page, document, { origin });
  return page;
}
