import CookieManager from '@preeternal/react-native-cookie-manager';
import { getOS } from '../system';
import { type Cookie, cookieText, encodeValue } from './cookieText';

/** Those of web pages and of the app's own requests, which Android keeps in one store and iOS in two. */
export function clearCookies() {
  CookieManager.clearAllStores()
    // An iPhone's web view may have handed its cookies to requests meanwhile, from where the next one would take them.
    .then(() => CookieManager.clearAll())
    .catch(() => {});
}

/** For the pages of this address's host alone. Those of an encrypted page never go out unencrypted. */
export async function setCookies(address: string, cookies: Cookie[]) {
  const [origin = ''] = /^https?:\/\/[^/?#]+/i.exec(address) ?? [];
  const secure = /^https:/i.test(origin);
  await Promise.all(cookies.map(cookie => setCookie(origin, cookie, secure).catch(() => {})));
}

async function setCookie(origin: string, cookie: Cookie, secure: boolean) {
  if (getOS() === 'android') {
    // `set` would hand it to each host below this one as well.
    await CookieManager.setFromResponse(origin, `${cookieText(cookie)}; path=/${secure ? '; secure' : ''}`);
    return;
  }
  const whole = { name: cookie.name, value: encodeValue(cookie.value ?? ''), path: '/', secure };
  // A web view that shares its cookies with requests begins by taking over theirs.
  for (const iosCookieStore of ['foundation', 'webKit'] as const) {
    await CookieManager.set(origin, whole, { iosCookieStore });
  }
}
