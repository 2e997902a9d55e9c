import { type Cookie, cookieText } from './cookieText';

export function clearCookies() {
  for (const cookie of document.cookie.split('; ')) {
    // biome-ignore lint/suspicious/noDocumentCookie: what was set this way is cleared this way
    document.cookie = `${cookie.split('=')[0]}=; path=/; max-age=0`;
  }
}

/** At once, since the page that needs them is asked for next. A browser takes them for the app's own host alone. */
export async function setCookies(address: string, cookies: Cookie[]) {
  if (new URL(address).hostname !== location.hostname) return;
  for (const cookie of cookies) {
    // biome-ignore lint/suspicious/noDocumentCookie: the cookie store would set them too late
    document.cookie = `${cookieText(cookie)}; path=/`;
  }
}
