/*
 * Simulates a network whose responses the test controls. Requests sent through `client`, directly
 * or by components inside `wrapper`, reach the adapter, which lists them in `requests` and leaves
 * them pending until `respond` or an abort settles them.
 */
import axios, { type AxiosAdapter, AxiosError, type AxiosResponse, CanceledError } from 'axios';
import type { ReactNode } from 'react';
import { HttpClientContext } from './core';

export type TestRequest = {
  method?: string;
  /** Path with the query string. */
  url: string;
  body: unknown;
  cancelled: boolean;
  respond: (body: unknown, status?: number) => void;
};

/**
 * Replaces the network in tests. `requests` contains what was sent; each stays pending until the test responds to it.
 */
export function createTestNetwork() {
  const requests: TestRequest[] = [];

  const adapter: AxiosAdapter = config =>
    new Promise((resolve, reject) => {
      const request: TestRequest = {
        method: config.method,
        url: axios.getUri(config),
        body: config.data && JSON.parse(config.data),
        cancelled: false,
        // A status from 400 rejects with the response attached, so `respond({}, 401)` arrives as
        // an Axios error with status 401.
        respond(data, status = 200) {
          const response: AxiosResponse = { data, status, statusText: '', headers: {}, config };
          if (status < 400) resolve(response);
          else reject(new AxiosError(`status ${status}`, undefined, config, undefined, response));
        },
      };
      // The abort settles the promise, so a later `respond` has no effect.
      config.signal?.addEventListener?.('abort', () => {
        request.cancelled = true;
        reject(new CanceledError());
      });
      requests.push(request);
    });

  const client = axios.create({ adapter });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <HttpClientContext value={client}>{children}</HttpClientContext>
  );
  return { requests, client, wrapper };
}
