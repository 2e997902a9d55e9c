import type { HttpClientRequest } from './core';

/** Describes a request that changes something. It completes even if the user closes the screen at once. */
export const writing = (request: HttpClientRequest): HttpClientRequest => ({
  method: 'POST',
  ...request,
  option: { ...request.option, allowCancel: false },
});
