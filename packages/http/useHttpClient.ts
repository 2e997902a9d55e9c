import { useStableCallback } from '@pelloq/hooks';
import type { AxiosResponse } from 'axios';
import { type HttpCallOptions, type HttpClientRequest, useSendRequest } from './core';
import type { ResponseEnvelope } from './envelope';

/** Returns a function that sends the request. When the screen closes, its requests are cancelled and never settle. */
export function useHttpClient<Body = ResponseEnvelope>(request: HttpClientRequest) {
  const send = useSendRequest<Body>(request);
  return useStableCallback(
    async (options?: HttpCallOptions): Promise<AxiosResponse<Body>> => (await send(options)).resp,
  );
}
