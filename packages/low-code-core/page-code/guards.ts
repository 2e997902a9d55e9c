import { isObject, isPlainRecord, toData } from '../schema/records';
import { type Call, isOpen, ofPages, own, ownClass, shared } from './known';

/*
 * Page code is downloaded. It works on the app's own records, so it runs in the app's own realm, and must get hold neither
 * of what all code shares there, nor of anything of the app's. The engine reads none of its text (`guardSource`), and all
 * that the code comes upon passes one door, `value`. That lets through
 * - data, the live records of the page among it;
 * - functions and classes that page code made;
 * - in the place of built-ins, and of what was made for the page (`forPage`), the page's own stand-ins. They inherit all of
 *   the real ones, can be written to without harm, and let what they are called with, and what that gives, pass the same door;
 * - in the place of any other function one that calls it, and gives nothing but a copy of data.
 * All else is undefined to page code. So what nobody thought of stays out.
 */

/** These look at an object without changing it, and a stand-in's own prototype and names would tell nothing. */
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

/** A function that knows its receiver and, as built-ins and unlike what `function` makes, has no `prototype`. */
const asMethod = (run: (receiver: unknown, args: unknown[]) => unknown): Call =>
  ({
    method(...args: unknown[]) {
      return run(this, args);
    },
  }).method;

export type Guards = ReturnType<typeof createGuards>;

/**
 * The door of one page, and what its guarded source calls. `replaced` holds what runs in the place of some functions,
 * `keepGoing` throws when the page has to stop.
 */
export function createGuards(replacements: ReadonlyMap<unknown, Call>, checkTime: () => void) {
  const wrappers = new WeakMap<object, object>();
  const originals = new WeakMap<object, object>();
  const getOriginal = (value: unknown) => originals.get(value as object) ?? value;

  /** What page code gets in the place of a value. */
  function wrap(given: unknown): unknown {
    if (!isObject(given) || ofPages.has(given)) return given;
    const standIn = wrappers.get(given);
    if (standIn) return standIn;
    if (shared.has(given)) return createWrapper(given);
    if (typeof given === 'function') return createDataOnlyFunction(given as Call);
    return isOpen(given) ? given : undefined;
  }

  /** A record of the app, with its functions as page code gets them: built-ins would find the real ones in there. */
  function wrapWithMembers<Given>(given: Given): Given {
    const needsWrapper = (member: unknown) => typeof member === 'function' && !ofPages.has(member);
    const hasAppFunctions = isPlainRecord(given) && Object.values(given).some(needsWrapper);
    return (hasAppFunctions ? wrapMembers(given) : wrap(given)) as Given;
  }

  const wrapMembers = (record: object) =>
    Object.fromEntries(Reflect.ownKeys(record).map(key => [key, wrap(Reflect.get(record, key))]));

  function createWrapper(real: object) {
    // What inherits from this one may be asked for its `set` or `get` by built-ins, which guard nothing.
    const copy = () => (real === Reflect ? wrapMembers(real) : Object.create(real));
    const standIn = own(typeof real === 'function' ? createFunctionWrapper(real as Call) : copy());
    wrappers.set(real, standIn);
    originals.set(standIn, real);
    return standIn;
  }

  /** For a function of the app that wasn't made for pages, or one that the engine makes, such as what settles a promise. */
  function createDataOnlyFunction(real: Call) {
    const wrapper = asMethod((receiver, args) => {
      checkTime();
      return toData(Reflect.apply(real, receiver, args.map(wrap)));
    });
    wrappers.set(real, own(wrapper, real.name));
    return wrapper;
  }

  function createFunctionWrapper(real: Call) {
    // `Function` makes functions of texts, and so do the makers of generators and the like, which inherit from it.
    const run = replacements.get(Object.getPrototypeOf(real) === Function ? Function : real) ?? real;
    const getWrappedOriginal = (given: unknown) => getOriginal(wrap(given));
    const wrapArgument = readOnlyFunctions.has(real) ? getWrappedOriginal : wrap;
    const call = (receiver: unknown, args: unknown[]) => {
      // Promises can call built-ins without end, and no function of the page.
      checkTime();
      return wrap(Reflect.apply(run, wrapArgument(receiver), args.map(wrapArgument)));
    };
    function Constructor(this: unknown, ...args: unknown[]): unknown {
      if (!new.target) return call(this, args);
      // The app tells records by their prototype. All else that the page makes follows what it has changed.
      const maker: Call = real === Object && new.target === Constructor ? real : new.target;
      return wrap(Reflect.construct(run, args.map(wrapArgument), maker));
    }
    Constructor.prototype = wrap(real.prototype);
    const standIn = isObject(real.prototype) ? Constructor : asMethod(call);
    for (const name of ['name', 'length']) Reflect.deleteProperty(standIn, name);
    return Object.setPrototypeOf(standIn, real);
  }

  /** The stand-in by which the page itself has changed what the target inherits under that name. */
  function findOverride(target: unknown, key: PropertyKey) {
    for (let holder = Object(target); holder; holder = Object.getPrototypeOf(holder)) {
      const standIn = originals.has(holder) ? holder : wrappers.get(holder);
      if (standIn && Object.hasOwn(standIn, key)) return standIn;
      if (Object.hasOwn(holder, key)) return undefined;
    }
    return undefined;
  }

  function getMember(target: unknown, key: PropertyKey): unknown {
    const found = (target as Record<PropertyKey, unknown>)[key];
    // Most of it is data, and read at every drawing.
    if (found !== undefined && wrap(found) === found) return found;
    const override = findOverride(target, key);
    if (override) return wrap(Reflect.get(override, key, target));
    const real = getOriginal(target);
    return wrap(real === target ? found : (real as Record<PropertyKey, unknown>)[key]);
  }

  const bind =
    (method: unknown, receiver: unknown, name?: unknown): Call =>
    (...args) => {
      if (typeof method !== 'function') throw new TypeError(`${String(name)} is not a function`);
      return Reflect.apply(method, receiver, args);
    };

  /** What the page's functions share when they are called by themselves, as others would the global object. */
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
    /** What a pattern takes out of a list: some items and, as one more, perhaps the list of all others. */
    getItems(given: Iterable<unknown>, count: number, hasOthers: boolean) {
      const items: unknown[] = [];
      for (const item of given) if (items.push(wrap(item)) === count && !hasOthers) break;
      items[count] = items.splice(count);
      return items;
    },
    /** What a pattern leaves in a record. */
    getRest(given: object, ...taken: PropertyKey[]) {
      const { ...others } = given as Record<PropertyKey, unknown>;
      for (const key of taken) delete others[key];
      return others;
    },
    /** A private member holds what has been guarded, or is a method of the page. */
    getPrivate: (found: unknown) => (typeof found === 'function' ? own(found) : found),
    throwUndeclared(name: string): never {
      throw new ReferenceError(`${name} is not defined`);
    },
    registerFunction: own,
    registerClass: ownClass,
    createRegExp: (pattern: string, flags: string) => new RegExp(pattern, flags),
    createTemplate: (parts: unknown[], raw: string[]) => Object.defineProperty(parts, 'raw', { value: raw }),
    /** `super` would lead a method that is called without a receiver to the global object. */
    checkReceiver(receiver: unknown) {
      if (wrap(receiver) !== receiver) throw new TypeError('A method needs its receiver');
    },
  };
}
