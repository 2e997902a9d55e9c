import { copyPlainData, isObjectOrFunction } from '../schema/records';

type Method = (...args: unknown[]) => unknown;

/**
 * Creates safe wrappers for the objects of a library, such as dayjs dates. Page code must not get the originals, since
 * it could use them to change settings of the whole app. `example` is any object of the library.
 */
export function createLibraryWrappers<Real extends object>(
  example: Real,
  convertArgument: (given: unknown) => unknown,
) {
  const originals = new WeakMap<object, Real>();
  const libraryPrototype: Record<string, unknown> = Object.getPrototypeOf(example);

  class LibraryWrapper {}
  const prototype = LibraryWrapper.prototype as Record<string, Method>;

  /** Converts a library method's result for page code: wraps objects of the library and copies other data. */
  function wrapResult(result: unknown): unknown {
    if (Array.isArray(result)) return result.map(wrapResult);
    if (!isObjectOrFunction(result) || Object.getPrototypeOf(result) !== libraryPrototype) return copyPlainData(result);
    const wrapper = new LibraryWrapper();
    originals.set(wrapper, result as Real);
    return wrapper;
  }

  const unwrapArgument = (given: unknown) => originals.get(given as object) ?? convertArgument(given);

  for (const name of Object.getOwnPropertyNames(libraryPrototype)) {
    const method = libraryPrototype[name];
    // Skips the constructor, since its arguments could change settings of the whole app.
    if (typeof method !== 'function' || name === 'constructor') continue;
    prototype[name] = function (this: object, ...args) {
      const original = originals.get(this);
      // Without a proper receiver, a method of the library could change the global object.
      if (!original) throw new TypeError(`${name} isn't for this`);
      return wrapResult(Reflect.apply(method, original, args.map(unwrapArgument)));
    };
  }

  // Makes data fields of the library's objects, such as `$d` of a dayjs date, readable as copies.
  for (const name of Object.keys(example)) {
    const get = function (this: object) {
      return copyPlainData(Reflect.get(originals.get(this) ?? {}, name));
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
