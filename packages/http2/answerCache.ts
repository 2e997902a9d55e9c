import type { Exchange, HttpCallOptions, HttpClientRequest } from '@pelloq/http/core';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { AxiosHeaders, isCancel } from 'axios';
import { md5 } from 'js-md5';

const prefix = 'hqc2_';

/** What is kept of an answer and its request: no headers, since they hold the token. */
type CacheEntry = {
  data: { resp: Pick<Exchange<unknown>['resp'], 'status' | 'data'>; req: Exchange<unknown>['req'] };
  time: number;
};

const underWay = new Map<string, Promise<Exchange<unknown>>>();

export function cacheKey({ name, url, method, option }: HttpClientRequest, options: HttpCallOptions = {}) {
  const { params, parameters, data, keepNulls } = { ...option, ...options };
  const service = typeof name === 'function' ? name.defaults.baseURL : name;
  return md5(
    JSON.stringify([service, options.url ?? url, options.method ?? method, params, parameters, data, keepNulls]),
  );
}

/** The answer stored under the key, if it is younger than `maxAge` milliseconds; -1 takes any. */
export function readAnswer<Body>(key: string, maxAge: number): Exchange<Body> | undefined {
  const text = KeyValueStorage.getItem(prefix + key);
  if (!text) return undefined;
  const { data, time }: CacheEntry = JSON.parse(text);
  const age = Date.now() - time;
  if (age < 0 || (maxAge !== -1 && age >= maxAge)) return undefined;
  const config = { headers: new AxiosHeaders() };
  return { req: data.req, resp: { ...data.resp, data: data.resp.data as Body, statusText: '', headers: {}, config } };
}

export function forgetAnswer(key: string) {
  KeyValueStorage.removeItem(prefix + key);
}

export function clearAllCache() {
  underWay.clear();
  for (const key of KeyValueStorage.getAllKeys()) {
    if (key.startsWith(prefix)) KeyValueStorage.removeItem(key);
  }
}

/** Sends unless the store has a fresh answer or an equal call is under way, whose outcome then serves both. */
export async function sendThroughCache<Body>(
  key: string,
  staleTime: number,
  send: () => Promise<Exchange<Body>>,
): Promise<Exchange<Body>> {
  const kept = readAnswer<Body>(key, staleTime);
  if (kept) return kept;

  const other = underWay.get(key);
  if (other) {
    try {
      return (await other) as Exchange<Body>;
    } catch (failure) {
      // The other call's screen went away; this one's has not.
      if (isCancel(failure)) return sendThroughCache(key, staleTime, send);
      throw failure;
    }
  }

  const own = send();
  underWay.set(key, own);
  // Not so after clearAllCache: the answer may belong to the user before.
  const isCurrent = () => underWay.get(key) === own;
  try {
    const exchange = await own;
    if (isCurrent()) storeAnswer(key, exchange);
    return exchange;
  } catch (failure) {
    if (isCurrent() && !isCancel(failure)) forgetAnswer(key);
    throw failure;
  } finally {
    if (isCurrent()) underWay.delete(key);
  }
}

function storeAnswer(key: string, { resp, req }: Exchange<unknown>) {
  const { url, method, params, parameters, data } = req;
  const entry: CacheEntry = {
    data: { resp: { status: resp.status, data: resp.data }, req: { url, method, params, parameters, data } },
    time: Date.now(),
  };
  try {
    KeyValueStorage.setItem(prefix + key, JSON.stringify(entry));
  } catch {
    // A full store is no reason to lose the answer.
  }
}
