import { type ApplicationValue, useApplicationContext } from '@pelloq/application';
import { useToken } from '@pelloq/http/session';
import type { Cookie } from '@pelloq/platform/cookies';
import type { WebViewSource } from '@pelloq/platform/webview';
import { getOrigin, getTrustedOrigins } from './trusted-origins';

/**
 * Returns the cookies that a page may receive. Cookies with the sign-in token are only sent to the platform's own
 * pages.
 */
export function useCookie(source: WebViewSource, cookies: Cookie[] = []): Cookie[] {
  // The privacy terms are shown before the app starts, when there is no application context yet.
  const { config }: Partial<ApplicationValue> = useApplicationContext();
  const { token } = useToken();

  const origin = 'uri' in source ? getOrigin(source.uri) : undefined;
  if (config && origin && getTrustedOrigins(config).includes(origin)) return cookies;
  const secrets = Object.values(token ?? {});
  return cookies.filter(({ value }) => !value || !secrets.includes(value));
}
