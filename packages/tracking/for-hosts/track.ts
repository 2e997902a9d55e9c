import type { PageEvent } from '../events';

/** Whatever is done with it gives itself again, so that a chain of calls does nothing and never fails. */
const substitute: object = new Proxy(class {}, {
  // Whoever awaits it must not wait for ever.
  get: (_, name) => (name === 'then' ? undefined : substitute),
  apply: () => substitute,
  construct: () => substitute,
});

function load(): typeof PageEvent {
  try {
    return require('../events').PageEvent;
  } catch {
    return substitute as typeof PageEvent;
  }
}

/** For code that has to work in builds without the tracking. */
export const Track = { PageEvent: load() };
