import { type Context, Hono } from 'hono';
import settings from '../settings/sandbox.json';
import type { Account } from './accounts';

const { common } = settings;

/**
 * Path prefix of each service. They match the app's base URLs, so a request sent with the wrong client gets a 404
 * response.
 */
const prefixes = {
  gateway: common.baseUrl,
  dorvel: common.dorvelUrl,
  hovane: common.hovane,
  agwqa: common.agwqaUrl,
  kelbrin: settings.kelbrin.baseUrl,
  ostrel: common.ostrelUrl,
  ostrelAgw: common.ostrelAgwUrl,
  ucenter: common.ucenterUrl,
  hesper: common.hesperUrl,
  pelloqmt: common.pelloqmtBaseUrl,
  quarn: common.quarnUrl,
  creditscore: common.creditscoreUrl,
  orderqa: common.orderqaUrl,
  tandrel: common.tandrel,
  contract: common.contractUrl,
  audit: settings.auditUrl,
  auditFile: settings.auditFileUrl,
  files: settings.fileUrl,
  upload: settings.uploadFileUrl,
  preview: common.prewFileHost,
  pages: '/pages',
  fss: '/fss',
};

export type ServiceName = keyof typeof prefixes;
export type Env = { Variables: { account: Account } };
export type Service = Hono<Env>;
export type Services = Record<ServiceName, Service>;

const names = Object.keys(prefixes) as ServiceName[];
const trimmed = names.map(name => ({ name, prefix: prefixes[name].replace(/\/$/, '') }));
const longestFirst = trimmed.toSorted((a, b) => b.prefix.length - a.prefix.length);

export const createServices = () => Object.fromEntries(names.map(name => [name, new Hono<Env>()])) as Services;

/** Finds the service for a URL path, and the path without the service's prefix. */
export function findService(path: string) {
  const found = longestFirst.find(({ prefix }) => path.startsWith(`${prefix}/`));
  return found && { name: found.name, path: path.slice(found.prefix.length) };
}

/** Returns the full URL of a service's path, with the host that the caller used. */
export const getServiceUrl = (c: Context, service: ServiceName, path: string) =>
  new URL(prefixes[service].replace(/\/$/, '') + path, c.req.url).href;

/** Returns the full URL of a sandbox page. Uses 127.0.0.1, because the app doesn't open links to `localhost`. */
export const getPageUrl = (c: Context, path: string) =>
  getServiceUrl(c, 'pages', path).replace('localhost', '127.0.0.1');
