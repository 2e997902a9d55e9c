import { isObject, toData } from '../schema/records';

type Method = (...args: unknown[]) => unknown;

/**
 * Objects that page code holds in the place of a library's own. Those know what all pages and the app share, look
 * things up by names that page code can choose, and change or call whatever they are used on.
 */
export function createStandIns<Real extends object>(example: Real, readOther: (given: unknown) => unknown) {
  const reals = new WeakMap<object, Real>();
  const shared: Record<string, unknown> = Object.getPrototypeOf(example);

  class StandIn {}
  const prototype = StandIn.prototype as Record<string, Method>;

  /** Stand-ins and data, whatever the library gives: some of its methods call others by a name that they are given. */
  function handOut(result: unknown): unknown {
    if (Array.isArray(result)) return result.map(handOut);
    if (!isObject(result) || Object.getPrototypeOf(result) !== shared) return toData(result);
    const standIn = new StandIn();
    reals.set(standIn, result as Real);
    return standIn;
  }

  const take = (given: unknown) => reals.get(given as object) ?? readOther(given);

  for (const name of Object.getOwnPropertyNames(shared)) {
    const method = shared[name];
    // What makes an object would keep what it is given for the whole app.
    if (typeof method !== 'function' || name === 'constructor') continue;
    prototype[name] = function (this: object, ...args) {
      const real = reals.get(this);
      // A library's method may work on the global object then.
      if (!real) throw new TypeError(`${name} isn't for this`);
      return handOut(Reflect.apply(method, real, args.map(take)));
    };
  }

  // The fields that are data, such as the `$d` of a date, as copies.
  for (const name of Object.keys(example)) {
    const get = function (this: object) {
      return toData(Reflect.get(reals.get(this) ?? {}, name));
    };
    Object.defineProperty(prototype, name, { get });
  }

  return {
    prototype,
    handOut,
    take,
    isStandIn: (value: unknown) => reals.has(value as object),
  };
}
