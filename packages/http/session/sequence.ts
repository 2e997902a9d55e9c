/**
 * For what is kept of a service's answers: requests for it and changes of it are numbered as they begin, and what an earlier
 * one brings is out of date.
 */
export function createSequence() {
  let begun = 0;
  let latest = 0;

  return {
    begin() {
      begun += 1;
      return begun;
    },
    /** Whether what has begun so may be kept. */
    isCurrent(step: number) {
      if (step < latest) return false;
      latest = step;
      return true;
    },
  };
}
