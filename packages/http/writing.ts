import type { HttpClientRequest } from './core';

/** A request that changes something: sent to its end, also when the user leaves at once. */
export const writing = (request: HttpClientRequest): HttpClientRequest => ({
  method: 'POST',
  ...request,
  option: { ...request.option, allowCancel: false },
});
