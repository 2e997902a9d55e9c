import type { Values } from '../schema/types';
import { pageHttpClient } from './client';
import { getResponseErrorMessage, toHeaderStrings, toPageCodeError, toPageCodeResponse } from './responses';

export type RequestConfig = { url: string; method: string; params: Values; headers: Record<string, string> };

export type RequestOutcome = {
  error: boolean;
  /** Error message for the user if the service didn't return the data. Undefined on success and for status 404. */
  errorMessage?: string;
  /** Response body. If the request failed, the whole response or, if there is none, the error. */
  body: unknown;
  headers?: Values;
};

type RequestOptions = {
  /** A new request cancels the pending one with the same identifier. */
  identifier?: string;
  config?: RequestConfig;
  /**
   * Key of the request's URL and parameters. If a pending request has the same identifier and key, its response is
   * reused.
   */
  composeUrl?: string;
  /** Milliseconds to wait before sending the request. A new request with the same identifier replaces a waiting one. */
  debounce?: number;
  /** Called after the debounce time. Cancels the request by returning false. */
  shouldSend?: () => boolean;
};

type Entry = { identifier: string; instance: Promise<RequestOutcome>; controller: AbortController; url?: string };

const queryMethods = ['get', 'delete', 'head', 'options'];
const bodyMethods = ['post', 'put', 'patch'];

/** Sends the requests of one page's data sources. */
export class RequestManager {
  private readonly entries = new Map<string, Entry>();

  /** Sends a request. The promise never rejects. Returns undefined without a URL or with an unsupported method. */
  request(
    { identifier, config, composeUrl, debounce = 0, shouldSend }: RequestOptions,
    defaultHeaders: (url: string) => Record<string, string>,
  ): Promise<RequestOutcome> | undefined {
    if (!config?.url) return undefined;
    const earlier = identifier ? this.entries.get(identifier) : undefined;
    if (earlier) {
      if (!debounce && earlier.url === composeUrl) return earlier.instance;
      this.cancel(earlier.identifier);
    }
    if (![...queryMethods, ...bodyMethods].includes(config.method)) return undefined;

    const controller = new AbortController();
    const send = async (): Promise<RequestOutcome> => {
      await new Promise(resolve => setTimeout(resolve, debounce));
      if (debounce && shouldSend?.() === false) controller.abort();
      try {
        const { url, method, params, headers } = config;
        const answer = await pageHttpClient.request({
          url,
          method,
          signal: controller.signal,
          headers: { ...defaultHeaders(url), ...toHeaderStrings(headers) },
          [bodyMethods.includes(method) ? 'data' : 'params']: params,
        });
        return {
          error: false,
          errorMessage: getResponseErrorMessage(answer),
          body: answer.data,
          headers: toPageCodeResponse(answer).headers,
        };
      } catch (failure) {
        const read = toPageCodeError(failure);
        return { error: true, errorMessage: getResponseErrorMessage(read.response), body: read.response ?? read };
      } finally {
        if (identifier && this.entries.get(identifier)?.controller === controller) this.entries.delete(identifier);
      }
    };
    const instance = send();
    if (identifier) this.entries.set(identifier, { identifier, instance, controller, url: composeUrl });
    return instance;
  }

  cancel(identifier: string) {
    this.entries.get(identifier)?.controller.abort();
    this.entries.delete(identifier);
  }
}
