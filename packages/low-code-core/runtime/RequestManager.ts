import type { Values } from '../schema/types';
import { readAnswer, readFailure, readHeaders, refusalOf } from './answers';
import { client } from './client';

export type RequestConfig = { url: string; method: string; params: Values; headers: Record<string, string> };

export type RequestOutcome = {
  error: boolean;
  /** Why the service has kept back what it was asked for, if it has. */
  errorMessage?: string;
  /** The answer's body; of a failure, the server's whole answer or the failure itself. */
  body: unknown;
  headers?: Values;
};

type RequestOptions = {
  /** Of two requests with one identifier only the later one counts. */
  identifier?: string;
  config?: RequestConfig;
  /** Tells a repeated request, which shares the answer of the one under way. */
  composeUrl?: string;
  /** Milliseconds before the request leaves. */
  debounce?: number;
  /** Asked at the end of that time. */
  shouldSend?: () => boolean;
};

type Entry = { identifier: string; instance: Promise<RequestOutcome>; controller: AbortController; url?: string };

const queryMethods = ['get', 'delete', 'head', 'options'];
const bodyMethods = ['post', 'put', 'patch'];

/** The requests of one page's data sources. */
export class RequestManager {
  private readonly entries = new Map<string, Entry>();

  /** Never rejects; gives nothing when there is nothing to send. The default headers are asked for when it leaves. */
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
        const answer = await client.request({
          url,
          method,
          signal: controller.signal,
          headers: { ...defaultHeaders(url), ...readHeaders(headers) },
          [bodyMethods.includes(method) ? 'data' : 'params']: params,
        });
        return {
          error: false,
          errorMessage: refusalOf(answer),
          body: answer.data,
          headers: readAnswer(answer).headers,
        };
      } catch (failure) {
        const read = readFailure(failure);
        return { error: true, errorMessage: refusalOf(read.response), body: read.response ?? read };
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
