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

/** Few tests play with web pages, and only they wait for a browser's engine. Its types would bring those of Node. */
export const browser = (): Browser => require('jsdom');

let jars: Record<'pages' | 'requests', CookieJar> | undefined;

/** Android keeps the cookies of web pages and of React Native's own requests in one store, iOS apart. */
export function cookiesOf(whose: 'pages' | 'requests') {
  const { CookieJar } = browser();
  jars ??= { pages: new CookieJar(), requests: new CookieJar() };
  return jars[Platform.OS === 'android' ? 'pages' : whose];
}

/** What an iPhone's web view with shared cookies does, whenever it begins with a page and whenever a page sets one. */
export function shareCookies(from: 'pages' | 'requests') {
  const target = cookiesOf(from === 'pages' ? 'requests' : 'pages');
  for (const { key, value, domain, secure, hostOnly } of cookiesOf(from).toJSON().cookies) {
    const attributes = ['path=/', secure && 'secure', !hostOnly && `domain=${domain}`].filter(Boolean);
    target.setCookieSync(`${key}=${value}; ${attributes.join('; ')}`, `https://${domain}`);
  }
}

type Cookie = { name: string; value: string; path?: string; domain?: string; secure?: boolean };

export const CookieManager = {
  async setCookie(url: string, { name, value, path, domain, secure }: Cookie, useWebKit: boolean) {
    const { hostname } = new URL(url);
    if (/[;\p{Cc}]/u.test(value)) throw new Error('invalid_cookie');
    // Android names the host as the domain, and so lets all hosts below it have the cookie.
    const scope = domain ?? (Platform.OS === 'android' ? hostname : undefined);
    const attributes = [path && `Path=${path}`, scope && `Domain=${scope}`, secure && 'Secure'].filter(Boolean);
    const jar = cookiesOf(useWebKit ? 'pages' : 'requests');
    jar.setCookieSync([`${name}=${value}`, ...attributes].join('; '), url);
    return true;
  },
  async setFromResponse(url: string, header: string) {
    cookiesOf('requests').setCookieSync(header, url);
    return true;
  },
  async clearAll(useWebKit: boolean) {
    cookiesOf(useWebKit ? 'pages' : 'requests').removeAllCookiesSync();
    return true;
  },
  async clearAllStores() {
    cookiesOf('requests').removeAllCookiesSync();
    // A page that is still open can have noted a change just before.
    if (Platform.OS === 'ios') shareCookies('pages');
    cookiesOf('pages').removeAllCookiesSync();
    return true;
  },
};
