import type CookieManagerPackage from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';

/** What web pages keep, by their sites. */
export const cookies = new Map<string, string[]>();

export const CookieManager: Pick<typeof CookieManagerPackage, 'clearAllStores'> = {
  async clearAllStores() {
    cookies.clear();
    return true;
  },
};

/** Those of React Native's own requests, which iOS keeps apart from those of web pages. */
export function clearCookies(callback: (cleared: boolean) => void) {
  if (Platform.OS === 'android') cookies.clear();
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
