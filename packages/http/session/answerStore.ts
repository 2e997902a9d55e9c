import { KeyValueStorage } from '@pelloq/platform/storage';

/**
 * Keeps a service's answer under a key. Requests for it and changes of it are numbered as they begin, so that what an
 * earlier one brings doesn't take the place of what a later one has brought.
 */
export function createAnswerStore<Answer>(key: string) {
  let begun = 0;
  let kept = 0;

  function begin() {
    begun += 1;
    return begun;
  }

  return {
    begin,
    keep(answer: Answer, step = begin()) {
      if (step < kept) return;
      kept = step;
      KeyValueStorage.setItem(key, JSON.stringify(answer));
    },
  };
}
