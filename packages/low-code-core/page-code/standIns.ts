import { isObject, toData } from '../schema/records';

type Method = (...args: unknown[]) => unknown;

/**
 * Wraps the objects of a library, such as dates, for page code. The library's own objects aren't safe to share: they
 * refer to settings of the whole app, and their methods can be called on other objects or with names of internal
 * members. `example` is any object of the library.
 */
export function createStandIns<Real extends object>(example: Real, convertArgument: (given: unknown) => unknown) {
  const originals = new WeakMap<object, Real>();
  const libraryPrototype: Record<string, unknown> = Object.getPrototypeOf(example);

  class LibraryWrapper {}
  const prototype = LibraryWrapper.prototype as Record<string, Method>;

  /** Converts the result of a library method: wraps the library's objects and copies data. */
  function wrapResult(result: unknown): unknown {
    if (Array.isArray(result)) return result.map(wrapResult);
    if (!isObject(result) || Object.getPrototypeOf(result) !== libraryPrototype) return toData(result);
    const wrapper = new LibraryWrapper();
    originals.set(wrapper, result as Real);
    return wrapper;
  }

  const unwrapArgument = (given: unknown) => originals.get(given as object) ?? convertArgument(given);

  for (const name of Object.getOwnPropertyNames(libraryPrototype)) {
    const method = libraryPrototype[name];
    // The constructor stays out: its arguments could change settings of the whole app.
    if (typeof method !== 'function' || name === 'constructor') continue;
    prototype[name] = function (this: object, ...args) {
      const original = originals.get(this);
      // Called on another object, or on none, a library method could change the global object.
      if (!original) throw new TypeError(`${name} isn't for this`);
      return wrapResult(Reflect.apply(method, original, args.map(unwrapArgument)));
    };
  }

  // Data fields, such as `$d` of a date, are readable as copies.
  for (const name of Object.keys(example)) {
    const get = function (this: object) {
      return toData(Reflect.get(originals.get(this) ?? {}, name));
    };
    Object.defineProperty(prototype, name, { get });
  }

  return {
    prototype,
    wrapResult,
    unwrapArgument,
    isWrapper: (value: unknown) => originals.has(value as object),
  };
}
