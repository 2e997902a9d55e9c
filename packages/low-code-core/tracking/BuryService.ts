import axios from 'axios';
import type { Values } from '../schema/types';

type Servers = { stg?: string; prd?: string; local?: string; qa?: string };

let servers: Servers = {};

/** The tracking services that the app's settings name; what has none isn't sent. */
export function setBuryServers(urls: Servers) {
  servers = urls;
}

function getServer(env: string) {
  if (env === 'pre') return servers.stg;
  return env === 'stg' || env === 'prd' || env === 'local' ? servers[env] : servers.qa;
}

/** Sends records of how pages are used. Nobody waits for an answer or hears of a failure. */
export class BuryService {
  private readonly baseURL: string | undefined;

  constructor(
    readonly env: string,
    readonly userId?: string,
  ) {
    this.baseURL = getServer(env);
  }

  postPageView = (record: Values) => this.post('pageview', { ...record, userId: this.userId });
  postAction = (record: Values) => this.post('action', { ...record, userId: this.userId });
  postExtentions = (record: Values) => this.post('extensions', record);

  private post(kind: string, record: Values) {
    if (!this.baseURL) return;
    axios.post(`${this.baseURL}/api/public/v1/page/bury/${kind}`, record).catch(() => {});
  }
}
