import { KeyValueStorage } from '@pelloq/platform/storage';

/**
 * Stores the response of a service under a key. A response to an older request never replaces that of a newer one. For
 * this, call `begin` before each request, and pass its result to `keep` with the response.
 */
export function createResponseStore<Response>(key: string) {
  let lastRequest = 0;
  let storedRequest = 0;

  function begin() {
    lastRequest += 1;
    return lastRequest;
  }

  return {
    begin,
    keep(response: Response, request = begin()) {
      if (request < storedRequest) return;
      storedRequest = request;
      KeyValueStorage.setItem(key, JSON.stringify(response));
    },
  };
}
