import { isObject, isPlainRecord, toData } from '../schema/records';
import { type Call, isOpen, ofPages, own, ownClass, shared } from './known';

/*
 * Runtime part of the sandbox for page code, which is downloaded and not trusted. It shares objects with the app, so it
 * has to run in the app's realm. There it must reach neither the app nor the built-ins that all code shares. Generated
 * code (`guardSource`) therefore passes each value that it reads or receives to `wrap`, which returns
 * - data as it is, including the live objects of the page's state;
 * - functions and classes of page code as they are;
 * - a wrapper for built-ins and for functions made for the page (`forPage`). A wrapper inherits from the original.
 *   Changes to it affect this page only, and its arguments and results pass `wrap` as well;
 * - for any other function, a wrapper that only returns copies of data;
 * - undefined for everything else, so unforeseen objects stay out of reach.
 */

/** Built-ins that only inspect an object. They run on the original, since a wrapper has other members. */
const readOnlyFunctions = new Set<unknown>([
  Object.getPrototypeOf,
  Object.getOwnPropertyNames,
  Object.getOwnPropertySymbols,
  Object.hasOwn,
  Object.prototype.hasOwnProperty,
  Object.prototype.isPrototypeOf,
  Function.prototype.toString,
  Reflect.getPrototypeOf,
  Reflect.ownKeys,
]);

/** Creates a function with a receiver but without a `prototype`, like built-in methods. */
const asMethod = (run: (receiver: unknown, args: unknown[]) => unknown): Call =>
  ({
    method(...args: unknown[]) {
      return run(this, args);
    },
  }).method;

export type Guards = ReturnType<typeof createGuards>;

/**
 * Creates the guards of one page, which its guarded code calls. `replacements` maps built-ins to the functions that run
 * instead of them. `checkTime` throws when the page's code has to stop.
 */
export function createGuards(replacements: ReadonlyMap<unknown, Call>, checkTime: () => void) {
  const wrappers = new WeakMap<object, object>();
  const originals = new WeakMap<object, object>();
  const getOriginal = (value: unknown) => originals.get(value as object) ?? value;

  /** Returns what page code gets for a value: the value itself, a wrapper or undefined. */
  function wrap(given: unknown): unknown {
    if (!isObject(given) || ofPages.has(given)) return given;
    const wrapper = wrappers.get(given);
    if (wrapper) return wrapper;
    if (shared.has(given)) return createWrapper(given);
    if (typeof given === 'function') return createDataOnlyFunction(given as Call);
    return isOpen(given) ? given : undefined;
  }

  /** Like `wrap`, but also wraps the functions in a plain object, since built-ins would read the originals there. */
  function wrapWithMembers<Given>(given: Given): Given {
    const needsWrapper = (member: unknown) => typeof member === 'function' && !ofPages.has(member);
    const hasAppFunctions = isPlainRecord(given) && Object.values(given).some(needsWrapper);
    return (hasAppFunctions ? wrapMembers(given) : wrap(given)) as Given;
  }

  const wrapMembers = (record: object) =>
    Object.fromEntries(Reflect.ownKeys(record).map(key => [key, wrap(Reflect.get(record, key))]));

  function createWrapper(original: object) {
    // `Reflect` is copied. Page code could otherwise use it as a prototype, and built-ins would call its unguarded
    // `get` and `set`.
    const copy = () => (original === Reflect ? wrapMembers(original) : Object.create(original));
    const wrapper = own(typeof original === 'function' ? createFunctionWrapper(original as Call) : copy());
    wrappers.set(original, wrapper);
    originals.set(wrapper, original);
    return wrapper;
  }

  /** Wraps a function that wasn't made for pages: one of the app or of the engine, such as a promise's `resolve`. */
  function createDataOnlyFunction(original: Call) {
    const wrapper = asMethod((receiver, args) => {
      checkTime();
      return toData(Reflect.apply(original, receiver, args.map(wrap)));
    });
    wrappers.set(original, own(wrapper, original.name));
    return wrapper;
  }

  function createFunctionWrapper(original: Call) {
    // `Function` compiles strings, and so do the constructors of generators and async functions, which inherit from it.
    const run = replacements.get(Object.getPrototypeOf(original) === Function ? Function : original) ?? original;
    const getWrappedOriginal = (given: unknown) => getOriginal(wrap(given));
    const wrapArgument = readOnlyFunctions.has(original) ? getWrappedOriginal : wrap;
    const call = (receiver: unknown, args: unknown[]) => {
      // An endless chain of promises can consist of built-ins alone, so the time is checked here too.
      checkTime();
      return wrap(Reflect.apply(run, wrapArgument(receiver), args.map(wrapArgument)));
    };
    function Constructor(this: unknown, ...args: unknown[]): unknown {
      if (!new.target) return call(this, args);
      // The app recognizes plain objects by the original `Object.prototype`. Other instances get the page's prototype.
      const maker: Call = original === Object && new.target === Constructor ? original : new.target;
      return wrap(Reflect.construct(run, args.map(wrapArgument), maker));
    }
    Constructor.prototype = wrap(original.prototype);
    const wrapper = isObject(original.prototype) ? Constructor : asMethod(call);
    for (const name of ['name', 'length']) Reflect.deleteProperty(wrapper, name);
    return Object.setPrototypeOf(wrapper, original);
  }

  /** Returns the wrapper that holds the page's own version of an inherited member, such as `Date.prototype.toJSON`. */
  function findOverride(target: unknown, key: PropertyKey) {
    for (let holder = Object(target); holder; holder = Object.getPrototypeOf(holder)) {
      const wrapper = originals.has(holder) ? holder : wrappers.get(holder);
      if (wrapper && Object.hasOwn(wrapper, key)) return wrapper;
      if (Object.hasOwn(holder, key)) return undefined;
    }
    return undefined;
  }

  function getMember(target: unknown, key: PropertyKey): unknown {
    const found = (target as Record<PropertyKey, unknown>)[key];
    // Fast path: most members are data, and they are read on every render.
    if (found !== undefined && wrap(found) === found) return found;
    const override = findOverride(target, key);
    if (override) return wrap(Reflect.get(override, key, target));
    const original = getOriginal(target);
    return wrap(original === target ? found : (original as Record<PropertyKey, unknown>)[key]);
  }

  const bind =
    (method: unknown, receiver: unknown, name?: unknown): Call =>
    (...args) => {
      if (typeof method !== 'function') throw new TypeError(`${String(name)} is not a function`);
      return Reflect.apply(method, receiver, args);
    };

  /** Replaces the global object as `this` of functions that are called without a receiver. */
  const defaultReceiver = {};

  return {
    wrap,
    wrapReceiver: (given: unknown) => (given === globalThis ? defaultReceiver : wrap(given)),
    wrapWithMembers,
    getMember,
    bind,
    checkTime,
    getMethod: (target: unknown, key: PropertyKey) => bind(getMember(target, key), target, key),
    isInstanceOf: (made: unknown, maker: unknown) => made instanceof (getOriginal(maker) as Call),
    /** Reads the items for an array pattern. The last element of the result holds the rest, if the pattern has one. */
    getItems(given: Iterable<unknown>, count: number, hasOthers: boolean) {
      const items: unknown[] = [];
      for (const item of given) if (items.push(wrap(item)) === count && !hasOthers) break;
      items[count] = items.splice(count);
      return items;
    },
    /** Reads the rest of an object pattern: all members except those already taken. */
    getRest(given: object, ...taken: PropertyKey[]) {
      const { ...others } = given as Record<PropertyKey, unknown>;
      for (const key of taken) delete others[key];
      return others;
    },
    /** Reads a private member. Registers methods, since only assigned values have passed the guards before. */
    getPrivate: (found: unknown) => (typeof found === 'function' ? own(found) : found),
    throwUndeclared(name: string): never {
      throw new ReferenceError(`${name} is not defined`);
    },
    registerFunction: own,
    registerClass: ownClass,
    createRegExp: (pattern: string, flags: string) => new RegExp(pattern, flags),
    createTemplate: (parts: unknown[], raw: string[]) => Object.defineProperty(parts, 'raw', { value: raw }),
    /** Throws if a method that uses `super` has no receiver, since `super` would then access the global object. */
    checkReceiver(receiver: unknown) {
      if (wrap(receiver) !== receiver) throw new TypeError('A method needs its receiver');
    },
  };
}
