import type { ResponseEnvelope } from '@pelloq/http';
import { type HttpClientRequest, useExchange } from '@pelloq/http/core';

/** Like `useHttpClient`, but the call also gives back the request that was sent. */
export function useHttpClient2<Body = ResponseEnvelope>(request: HttpClientRequest) {
  return useExchange<Body>(request);
}
