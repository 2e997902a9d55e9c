import type { Exchange, HttpCallOptions, HttpClientRequest } from '@pelloq/http/core';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { AxiosHeaders, isCancel } from 'axios';
import { md5 } from 'js-md5';

const prefix = 'hqc2_';

/** Stored response and request. Headers aren't stored, since they contain the login token. */
type CacheEntry = {
  data: { resp: Pick<Exchange<unknown>['resp'], 'status' | 'data'>; req: Exchange<unknown>['req'] };
  time: number;
};

/** Requests in flight, by cache key. */
const pendingRequests = new Map<string, Promise<Exchange<unknown>>>();

export function getCacheKey({ name, url, method, option }: HttpClientRequest, options: HttpCallOptions = {}) {
  const { params, parameters, data, keepNulls } = { ...option, ...options };
  const service = typeof name === 'function' ? name.defaults.baseURL : name;
  return md5(
    JSON.stringify([service, options.url ?? url, options.method ?? method, params, parameters, data, keepNulls]),
  );
}

/** Returns the stored response if it is younger than `maxAge` milliseconds. -1 means any age. */
export function readCachedResponse<Body>(key: string, maxAge: number): Exchange<Body> | undefined {
  const text = KeyValueStorage.getItem(prefix + key);
  if (!text) return undefined;
  const { data, time }: CacheEntry = JSON.parse(text);
  const age = Date.now() - time;
  if (age < 0 || (maxAge !== -1 && age >= maxAge)) return undefined;
  const config = { headers: new AxiosHeaders() };
  return { req: data.req, resp: { ...data.resp, data: data.resp.data as Body, statusText: '', headers: {}, config } };
}

export function removeCachedResponse(key: string) {
  KeyValueStorage.removeItem(prefix + key);
}

export function clearAllCache() {
  pendingRequests.clear();
  for (const key of KeyValueStorage.getAllKeys()) {
    if (key.startsWith(prefix)) KeyValueStorage.removeItem(key);
  }
}

/**
 * Returns the stored response if it is younger than `staleTime`. Otherwise sends the request, or joins an identical
 * pending one.
 */
export async function sendWithCache<Body>(
  key: string,
  staleTime: number,
  send: () => Promise<Exchange<Body>>,
): Promise<Exchange<Body>> {
  const stored = readCachedResponse<Body>(key, staleTime);
  if (stored) return stored;

  const other = pendingRequests.get(key);
  if (other) {
    try {
      return (await other) as Exchange<Body>;
    } catch (error) {
      // The pending request was cancelled because its screen was closed, so send a new one for this screen.
      if (isCancel(error)) return sendWithCache(key, staleTime, send);
      throw error;
    }
  }

  const own = send();
  pendingRequests.set(key, own);
  // False if `clearAllCache` has been called meanwhile. The response may then belong to the previous user, so it must
  // not be stored.
  const isCurrent = () => pendingRequests.get(key) === own;
  try {
    const exchange = await own;
    if (isCurrent()) storeResponse(key, exchange);
    return exchange;
  } catch (error) {
    if (isCurrent() && !isCancel(error)) removeCachedResponse(key);
    throw error;
  } finally {
    if (isCurrent()) pendingRequests.delete(key);
  }
}

function storeResponse(key: string, { resp, req }: Exchange<unknown>) {
  const { url, method, params, parameters, data } = req;
  const entry: CacheEntry = {
    data: { resp: { status: resp.status, data: resp.data }, req: { url, method, params, parameters, data } },
    time: Date.now(),
  };
  try {
    KeyValueStorage.setItem(prefix + key, JSON.stringify(entry));
  } catch {
    // If the storage is full, the response is returned without being cached.
  }
}
