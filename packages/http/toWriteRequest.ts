import type { HttpClientRequest } from './core';

/**
 * Adjusts a request that changes data on the server: it uses POST by default, and completes even if the user closes the
 * screen at once.
 */
export const toWriteRequest = (request: HttpClientRequest): HttpClientRequest => ({
  method: 'POST',
  ...request,
  option: { ...request.option, allowCancel: false },
});
