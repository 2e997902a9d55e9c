import type CookieManagerPackage from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';

/** By site; iOS keeps those of web pages apart from those of the app's own requests. */
export const cookies = { pages: new Map<string, string[]>(), requests: new Map<string, string[]>() };

export const CookieManager: Pick<typeof CookieManagerPackage, 'clearAllStores'> = {
  async clearAllStores() {
    cookies.pages.clear();
    cookies.requests.clear();
    return true;
  },
};

export function clearCookies(callback: (cleared: boolean) => void) {
  cookies.requests.clear();
  if (Platform.OS === 'android') cookies.pages.clear();
  callback(true);
}

type View = { injectedJavaScriptBeforeContentLoaded: string };

/** Comes to an address as a phone's web view does; returns the window that the page's own scripts find. */
export function visit(address: string, { injectedJavaScriptBeforeContentLoaded }: View) {
  const { origin } = new URL(address);
  const kept = cookies.pages.get(origin) ?? [];
  cookies.pages.set(origin, kept);
  const document = {
    set cookie(text: string) {
      kept.push(text);
    },
  };
  const page: Record<string, unknown> = {};
  new Function('window', 'document', 'location', injectedJavaScriptBeforeContentLoaded)(page, document, { origin });
  return page;
}
