import type { CommandData, NavigationCommand } from '@pelloq/application';

let webHosts: (string | undefined)[] = [];

/** The addresses of the app's own web hosts, whose commands may name an app type. */
export function setWebHosts(addresses: readonly string[]) {
  webHosts = addresses.map(hostOf);
}

/** Reads a command text; null for one without a query or with a value that can't be read. */
export function parse(text?: string | null): NavigationCommand | null {
  if (!text?.includes('?')) return null;
  try {
    const query = new URLSearchParams(text.slice(text.indexOf('?') + 1));
    // Senders percent-encode values once or twice; the query's own decoding takes off the first layer.
    const read = (key: string) => decodeURIComponent(query.get(key) ?? '');
    const data = read('d');
    const custom = read('o');
    return {
      action: read('a') || 'NATIVE_NAVIGATION',
      data: { type: 'push', ...(data ? JSON.parse(data, dropAppOnlyParams) : undefined) },
      custom: custom ? JSON.parse(custom) : null,
      appType: (isOwnHost(text) && read('t')) || null,
    };
  } catch {
    return null;
  }
}

export function stringify(url: string, action: string, data: CommandData, custom?: unknown) {
  const query = new URLSearchParams({ a: action, d: JSON.stringify(data) });
  if (custom) query.set('o', JSON.stringify(custom));
  const separator = !url.includes('?') ? '?' : url.endsWith('?') ? '' : '&';
  return `${url}${separator}${query}`;
}

/** The app's deep link to one of its screens. */
export function genUrl_C(data: CommandData | undefined, extra: object | undefined, host: string) {
  const pair = (key: string, value?: object) => (value ? `&${key}=${encodeURIComponent(JSON.stringify(value))}` : '');
  return `${host}/tandrelr?a=NATIVE_NAVIGATION${pair('d', data)}${pair('b', extra)}`;
}

const hostOf = (address: string) => /^https?:\/\/([^/?#]+)/.exec(address)?.[1];

function isOwnHost(text: string) {
  const host = hostOf(text);
  return host !== undefined && webHosts.includes(host);
}

// These settings of the web-page screen hold functions and web view options, which only the app's own code may set.
function dropAppOnlyParams(key: string, value: unknown) {
  return key === 'webviewInitOpt' || key === 'customParams' ? undefined : value;
}
