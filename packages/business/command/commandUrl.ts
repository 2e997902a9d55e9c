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
      data: { type: 'push', ...(data ? JSON.parse(data, checkField) : undefined) },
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

/** Functions, headers, stacks and web view options, which only the app's own code may set. */
const appOnly =
  /^(webviewInitOpt|customParams|navigationOpt|_ludmerStack|submitAction|updateCondition|(on|handle)[A-Z].*|\w*[cC]all[bB]ack)$/;
/** Drawn or compared as texts, in places where anything else would end the app. */
const texts = /(name|title|url|screen|mode|path)$/i;

/** Commands come from anywhere: each field, however deep it stands, is taken only as what it can be. */
function checkField(key: string, value: unknown) {
  if (appOnly.test(key)) return undefined;
  if (key === 'customProps') return typeof value === 'string' ? checkPageValues(value) : undefined;
  if (!texts.test(key) || typeof value === 'boolean') return value;
  return typeof value === 'object' ? undefined : String(value);
}

/** Where a low-code page finds its services, which the app alone tells it. */
const pageServices = /^(url|oss|env)$/;
/**
 * What leads a request to another host or path, or adds to what it sends. Numbers such as "WZ/2026/0005" and "1.5", and dates,
 * have nothing but digits behind their strokes and dots.
 */
const requestSigns = /[a-z]\s*:|[/.](?!\d)|[\\?#&%{]/i;

/** What a low-code page is told, as the JSON text of a record. Any of it may become part of the requests that the page sends. */
function checkPageValues(text: string) {
  const isPlain = (value: unknown) =>
    typeof value === 'string' ? !requestSigns.test(value) : typeof value !== 'object';
  const values = Object.entries({ ...JSON.parse(text || 'null') });
  return JSON.stringify(
    Object.fromEntries(values.filter(([name, value]) => !pageServices.test(name) && isPlain(value))),
  );
}
