import type { NavigationCommand, NavigationCommandData } from '@pelloq/application';

let webHosts: (string | undefined)[] = [];

/** Sets the URLs of the platform's own websites. `appType` is ignored in navigation commands from any other host. */
export function setTrustedCommandHosts(urls: readonly string[]) {
  webHosts = urls.map(getHost);
}

/** Parses a navigation command from the query of a URL. Returns null without a query or if a value is invalid. */
export function parse(text?: string | null): NavigationCommand | null {
  if (!text?.includes('?')) return null;
  try {
    const query = new URLSearchParams(text.slice(text.indexOf('?') + 1));
    // Values are percent-encoded once or twice. `URLSearchParams` already decodes them once.
    const read = (key: string) => decodeURIComponent(query.get(key) ?? '');
    const data = read('d');
    const custom = read('o');
    return {
      action: read('a') || 'NATIVE_NAVIGATION',
      data: { type: 'push', ...(data ? JSON.parse(data, validateField) : undefined) },
      custom: custom ? JSON.parse(custom) : null,
      appType: (isOwnHost(text) && read('t')) || null,
    };
  } catch {
    return null;
  }
}

export function stringify(url: string, action: string, data: NavigationCommandData, custom?: unknown) {
  const query = new URLSearchParams({ a: action, d: JSON.stringify(data) });
  if (custom) query.set('o', JSON.stringify(custom));
  const separator = !url.includes('?') ? '?' : url.endsWith('?') ? '' : '&';
  return `${url}${separator}${query}`;
}

/** Returns a deep link that opens a screen of the app. */
export function genUrl_C(data: NavigationCommandData | undefined, extra: object | undefined, host: string) {
  const pair = (key: string, value?: object) => (value ? `&${key}=${encodeURIComponent(JSON.stringify(value))}` : '');
  return `${host}/tandrelr?a=NATIVE_NAVIGATION${pair('d', data)}${pair('b', extra)}`;
}

const getHost = (address: string) => /^https?:\/\/([^/?#]+)/.exec(address)?.[1];

function isOwnHost(text: string) {
  const host = getHost(text);
  return host !== undefined && webHosts.includes(host);
}

/** Fields such as callbacks, headers and web view options. Only the app's own code may set them, so commands can't. */
const internalFields =
  /^(webviewInitOpt|customParams|navigationOpt|_ludmerStack|submitAction|updateCondition|(on|handle)[A-Z].*|\w*[cC]all[bB]ack)$/;
/** Fields that must be strings, because the app would crash on other types when it renders or compares them. */
const stringFields = /(name|title|url|screen|mode|path)$/i;

/**
 * `JSON.parse` reviver that validates the fields of a command at any depth, because commands come from untrusted
 * sources.
 */
function validateField(key: string, value: unknown) {
  if (internalFields.test(key)) return undefined;
  if (key === 'customProps') return typeof value === 'string' ? validatePageProps(value) : undefined;
  if (!stringFields.test(key) || typeof value === 'boolean') return value;
  return typeof value === 'object' ? undefined : String(value);
}

/** Service URLs and environment of a low-code page. Only the app itself may set them. */
const pageServiceFields = /^(url|oss|env)$/;
/**
 * Characters that could redirect a request to another host or path, or add parameters to it. Slashes and dots are
 * allowed before digits, as in dates, decimals and record numbers such as "WZ/2026/0005".
 */
const unsafeRequestCharacters = /[a-z]\s*:|[/.](?!\d)|[\\?#&%{]/i;

/**
 * Removes unsafe values from the custom props of a low-code page, which are a JSON string. The page may use them in
 * requests.
 */
function validatePageProps(text: string) {
  const isSafe = (value: unknown) =>
    typeof value === 'string' ? !unsafeRequestCharacters.test(value) : typeof value !== 'object';
  const values = Object.entries({ ...JSON.parse(text || 'null') });
  return JSON.stringify(
    Object.fromEntries(values.filter(([name, value]) => !pageServiceFields.test(name) && isSafe(value))),
  );
}
