import { useStable } from '@pelloq/hooks';
import type { AxiosResponse } from 'axios';
import { type HttpCallOptions, type HttpClientRequest, useExchange } from './core';
import type { ResponseEnvelope } from './envelope';

/** Gives the call for a request. When the screen goes away, its calls are cancelled and their promises stay open. */
export function useHttpClient<Body = ResponseEnvelope>(request: HttpClientRequest) {
  const exchange = useExchange<Body>(request);
  return useStable(async (options?: HttpCallOptions): Promise<AxiosResponse<Body>> => (await exchange(options)).resp);
}
