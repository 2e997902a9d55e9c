import type { ResponseEnvelope } from '@pelloq/http';
import { type HttpClientRequest, useSendRequest } from '@pelloq/http/core';

/** Like `useHttpClient`, but the returned function resolves with both the response and the sent request. */
export function useHttpClient2<Body = ResponseEnvelope>(request: HttpClientRequest) {
  return useSendRequest<Body>(request);
}
