import type { PageEvent } from '../events';

/**
 * Replacement for missing classes. Every property, call and `new` returns the same object, so that chained calls do
 * nothing.
 */
const noop: object = new Proxy(class {}, {
  // `then` must be undefined. Otherwise, `await` would treat the object as a promise and never finish.
  get: (_, name) => (name === 'then' ? undefined : noop),
  apply: () => noop,
  construct: () => noop,
});

function load(): typeof PageEvent {
  try {
    return require('../events').PageEvent;
  } catch {
    return noop as typeof PageEvent;
  }
}

/** Event classes for code that also has to work in builds without tracking. */
export const Track = { PageEvent: load() };
