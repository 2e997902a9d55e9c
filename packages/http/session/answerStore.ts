import { KeyValueStorage } from '@pelloq/platform/storage';

/**
 * Stores a service's response under a key, and ignores responses to requests that are older than the stored one. Call
 * `begin` before a request, and pass its result to `keep`.
 */
export function createAnswerStore<Response>(key: string) {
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
