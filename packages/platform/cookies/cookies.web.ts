import { type Cookie, formatCookie } from './formatCookie';

export function clearCookies() {
  for (const cookie of document.cookie.split('; ')) {
    // biome-ignore lint/suspicious/noDocumentCookie: cookies set by `document.cookie` are also cleared by it
    document.cookie = `${cookie.split('=')[0]}=; path=/; max-age=0`;
  }
}

/**
 * Sets cookies synchronously, because the page that needs them loads next. A browser only accepts them for the app's
 * own host.
 */
export async function setCookies(address: string, cookies: Cookie[]) {
  if (new URL(address).hostname !== location.hostname) return;
  for (const cookie of cookies) {
    // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API is asynchronous, which is too late
    document.cookie = `${formatCookie(cookie)}; path=/`;
  }
}
