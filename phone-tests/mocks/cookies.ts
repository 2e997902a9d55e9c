import { Platform } from 'react-native';

export type CookieJar = {
  setCookieSync(header: string, address: string): void;
  getCookieStringSync(address: string): string;
  removeAllCookiesSync(): void;
  toJSON(): { cookies: { key: string; value: string; domain: string; secure?: boolean; hostOnly?: boolean }[] };
};

export type PageWindow = Window & typeof globalThis & { ReactNativeWebView?: { postMessage: (text: string) => void } };

type Browser = {
  CookieJar: new () => CookieJar;
  JSDOM: new (
    html: string,
    options: { url: string; runScripts: 'outside-only'; cookieJar: CookieJar },
  ) => { window: PageWindow };
};

/**
 * Loads jsdom on demand, because only a few tests need it. The types are declared here, since those of jsdom would add
 * the types of Node.
 */
export const loadJsdom = (): Browser => require('jsdom');

let jars: Record<'pages' | 'requests', CookieJar> | undefined;

/**
 * Returns the cookie store of web pages or of native requests. On Android both use the same store, on iOS separate
 * ones.
 */
export function getCookieJar(whose: 'pages' | 'requests') {
  const { CookieJar } = loadJsdom();
  jars ??= { pages: new CookieJar(), requests: new CookieJar() };
  return jars[Platform.OS === 'android' ? 'pages' : whose];
}

/**
 * Copies all cookies to the other store. On iOS, a web view with `sharedCookiesEnabled` does so before loading a page
 * and whenever a page sets a cookie.
 */
export function copyCookies(from: 'pages' | 'requests') {
  const target = getCookieJar(from === 'pages' ? 'requests' : 'pages');
  for (const { key, value, domain, secure, hostOnly } of getCookieJar(from).toJSON().cookies) {
    const attributes = ['path=/', secure && 'secure', !hostOnly && `domain=${domain}`].filter(Boolean);
    target.setCookieSync(`${key}=${value}; ${attributes.join('; ')}`, `https://${domain}`);
  }
}

type Cookie = { name: string; value: string; path?: string; domain?: string; secure?: boolean };

export const CookieManager = {
  async setCookie(url: string, { name, value, path, domain, secure }: Cookie, useWebKit: boolean) {
    const { hostname } = new URL(url);
    if (/[;\p{Cc}]/u.test(value)) throw new Error('invalid_cookie');
    // Android uses the host as the cookie's domain. As a result, all subdomains receive the cookie as well.
    const scope = domain ?? (Platform.OS === 'android' ? hostname : undefined);
    const attributes = [path && `Path=${path}`, scope && `Domain=${scope}`, secure && 'Secure'].filter(Boolean);
    const jar = getCookieJar(useWebKit ? 'pages' : 'requests');
    jar.setCookieSync([`${name}=${value}`, ...attributes].join('; '), url);
    return true;
  },
  async setFromResponse(url: string, header: string) {
    getCookieJar('requests').setCookieSync(header, url);
    return true;
  },
  async clearAll(useWebKit: boolean) {
    getCookieJar(useWebKit ? 'pages' : 'requests').removeAllCookiesSync();
    return true;
  },
  async clearAllStores() {
    getCookieJar('requests').removeAllCookiesSync();
    // An open page may have changed its cookies just before.
    if (Platform.OS === 'ios') copyCookies('pages');
    getCookieJar('pages').removeAllCookiesSync();
    return true;
  },
};
