import axios from 'axios';
import type { Values } from '../schema/types';

type Servers = { stg?: string; prd?: string; local?: string; qa?: string };

let servers: Servers = {};

/** Sets the URLs of the tracking services by environment. Nothing is sent in an environment without a URL. */
export function setTrackingServers(urls: Servers) {
  servers = urls;
}

function getServer(env: string) {
  if (env === 'pre') return servers.stg;
  return env === 'stg' || env === 'prd' || env === 'local' ? servers[env] : servers.qa;
}

/** Sends usage records of low-code pages to the tracking service. Ignores responses and errors. */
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
