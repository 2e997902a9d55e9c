import CookieManager from '@preeternal/react-native-cookie-manager';
import { getOS } from '../system';
import { type Cookie, encodeCookieValue, formatCookie } from './formatCookie';

/** Clears the cookies of web pages and of the app's own requests. iOS keeps them in two separate stores. */
export function clearCookies() {
  CookieManager.clearAllStores()
    // Meanwhile, the web view of iOS may have copied its cookies to the store of the app's requests, so clears that
    // store again.
    .then(() => CookieManager.clearAll())
    .catch(() => {});
}

/** Sets cookies for this URL's host only, without subdomains. For an https URL they are marked `secure`. */
export async function setCookies(address: string, cookies: Cookie[]) {
  const [origin = ''] = /^https?:\/\/[^/?#]+/i.exec(address) ?? [];
  const secure = /^https:/i.test(origin);
  await Promise.all(cookies.map(cookie => setCookie(origin, cookie, secure).catch(() => {})));
}

async function setCookie(origin: string, cookie: Cookie, secure: boolean) {
  if (getOS() === 'android') {
    // `CookieManager.set` would also send the cookie to all subdomains.
    await CookieManager.setFromResponse(origin, `${formatCookie(cookie)}; path=/${secure ? '; secure' : ''}`);
    return;
  }
  const whole = { name: cookie.name, value: encodeCookieValue(cookie.value ?? ''), path: '/', secure };
  // Sets the cookie in both stores of iOS: for requests of the app and for web pages. A web view that shares cookies
  // first copies those of the app's requests.
  for (const iosCookieStore of ['foundation', 'webKit'] as const) {
    await CookieManager.set(origin, whole, { iosCookieStore });
  }
}
