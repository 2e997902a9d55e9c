import { isObject, toData } from '../schema/records';

type Method = (...args: unknown[]) => unknown;

/**
 * Objects that page code holds in the place of a library's own. Those know what all pages and the app share, look
 * things up by names that page code can choose, and change or call whatever they are used on.
 */
export function createStandIns<Real extends object>(example: Real, convertArgument: (given: unknown) => unknown) {
  const originals = new WeakMap<object, Real>();
  const libraryPrototype: Record<string, unknown> = Object.getPrototypeOf(example);

  class LibraryWrapper {}
  const prototype = LibraryWrapper.prototype as Record<string, Method>;

  /** Stand-ins and data, whatever the library gives: some of its methods call others by a name that they are given. */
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
    // What makes an object would keep what it is given for the whole app.
    if (typeof method !== 'function' || name === 'constructor') continue;
    prototype[name] = function (this: object, ...args) {
      const original = originals.get(this);
      // A library's method may work on the global object then.
      if (!original) throw new TypeError(`${name} isn't for this`);
      return wrapResult(Reflect.apply(method, original, args.map(unwrapArgument)));
    };
  }

  // The fields that are data, such as the `$d` of a date, as copies.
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
