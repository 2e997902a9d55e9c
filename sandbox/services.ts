import { type Context, Hono } from 'hono';
import settings from '../settings/sandbox.json';
import type { Account } from './accounts';

const { common } = settings;

/** The base addresses that the app is built with, so that a request sent to the wrong client finds nothing. */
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

/** Which service an address belongs to, and the path that the service itself sees. */
export function findService(path: string) {
  const found = longestFirst.find(({ prefix }) => path.startsWith(`${prefix}/`));
  return found && { name: found.name, path: path.slice(found.prefix.length) };
}

/** An address of this server, as the caller reaches it. */
export const addressOf = (c: Context, service: ServiceName, path: string) =>
  new URL(prefixes[service].replace(/\/$/, '') + path, c.req.url).href;

/** A page of this server for a link, which the app opens only when its host has a full name. */
export const pageLink = (c: Context, path: string) => addressOf(c, 'pages', path).replace('localhost', '127.0.0.1');
