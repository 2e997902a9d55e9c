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
const lookingFunctions = new Set<unknown>([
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
export function createGuards(replaced: ReadonlyMap<unknown, Call>, keepGoing: () => void) {
  const standIns = new WeakMap<object, object>();
  const reals = new WeakMap<object, object>();
  const realOf = (value: unknown) => reals.get(value as object) ?? value;

  /** What page code gets in the place of a value. */
  function value(given: unknown): unknown {
    if (!isObject(given) || ofPages.has(given)) return given;
    const standIn = standIns.get(given);
    if (standIn) return standIn;
    if (shared.has(given)) return createStandIn(given);
    if (typeof given === 'function') return createMessenger(given as Call);
    return isOpen(given) ? given : undefined;
  }

  /** A record of the app, with its functions as page code gets them: built-ins would find the real ones in there. */
  function hand<Given>(given: Given): Given {
    const isForeign = (member: unknown) => typeof member === 'function' && !ofPages.has(member);
    const isCopied = isPlainRecord(given) && Object.values(given).some(isForeign);
    return (isCopied ? guardMembers(given) : value(given)) as Given;
  }

  const guardMembers = (record: object) =>
    Object.fromEntries(Reflect.ownKeys(record).map(key => [key, value(Reflect.get(record, key))]));

  function createStandIn(real: object) {
    // What inherits from this one may be asked for its `set` or `get` by built-ins, which guard nothing.
    const copy = () => (real === Reflect ? guardMembers(real) : Object.create(real));
    const standIn = own(typeof real === 'function' ? createFunction(real as Call) : copy());
    standIns.set(real, standIn);
    reals.set(standIn, real);
    return standIn;
  }

  /** For a function of the app that wasn't made for pages, or one that the engine makes, such as what settles a promise. */
  function createMessenger(real: Call) {
    const messenger = asMethod((receiver, args) => {
      keepGoing();
      return toData(Reflect.apply(real, receiver, args.map(value)));
    });
    standIns.set(real, own(messenger, real.name));
    return messenger;
  }

  function createFunction(real: Call) {
    // `Function` makes functions of texts, and so do the makers of generators and the like, which inherit from it.
    const run = replaced.get(Object.getPrototypeOf(real) === Function ? Function : real) ?? real;
    const look = (given: unknown) => realOf(value(given));
    const pass = lookingFunctions.has(real) ? look : value;
    const call = (receiver: unknown, args: unknown[]) => {
      // Promises can call built-ins without end, and no function of the page.
      keepGoing();
      return value(Reflect.apply(run, pass(receiver), args.map(pass)));
    };
    function Constructor(this: unknown, ...args: unknown[]): unknown {
      if (!new.target) return call(this, args);
      // The app tells records by their prototype. All else that the page makes follows what it has changed.
      const maker: Call = real === Object && new.target === Constructor ? real : new.target;
      return value(Reflect.construct(run, args.map(pass), maker));
    }
    Constructor.prototype = value(real.prototype);
    const standIn = isObject(real.prototype) ? Constructor : asMethod(call);
    for (const name of ['name', 'length']) Reflect.deleteProperty(standIn, name);
    return Object.setPrototypeOf(standIn, real);
  }

  /** The stand-in by which the page itself has changed what the target inherits under that name. */
  function findChange(target: unknown, key: PropertyKey) {
    for (let holder = Object(target); holder; holder = Object.getPrototypeOf(holder)) {
      const standIn = reals.has(holder) ? holder : standIns.get(holder);
      if (standIn && Object.hasOwn(standIn, key)) return standIn;
      if (Object.hasOwn(holder, key)) return undefined;
    }
    return undefined;
  }

  function get(target: unknown, key: PropertyKey): unknown {
    const found = (target as Record<PropertyKey, unknown>)[key];
    // Most of it is data, and read at every drawing.
    if (found !== undefined && value(found) === found) return found;
    const change = findChange(target, key);
    if (change) return value(Reflect.get(change, key, target));
    const real = realOf(target);
    return value(real === target ? found : (real as Record<PropertyKey, unknown>)[key]);
  }

  const bind =
    (method: unknown, receiver: unknown, name?: unknown): Call =>
    (...args) => {
      if (typeof method !== 'function') throw new TypeError(`${String(name)} is not a function`);
      return Reflect.apply(method, receiver, args);
    };

  /** What the page's functions share when they are called by themselves, as others would the global object. */
  const page = {};

  return {
    value,
    receiver: (given: unknown) => (given === globalThis ? page : value(given)),
    hand,
    get,
    bind,
    keepGoing,
    method: (target: unknown, key: PropertyKey) => bind(get(target, key), target, key),
    isInstance: (made: unknown, maker: unknown) => made instanceof (realOf(maker) as Call),
    /** What a pattern takes out of a list: some items and, as one more, perhaps the list of all others. */
    items(given: Iterable<unknown>, count: number, hasOthers: boolean) {
      const items: unknown[] = [];
      for (const item of given) if (items.push(value(item)) === count && !hasOthers) break;
      items[count] = items.splice(count);
      return items;
    },
    /** What a pattern leaves in a record. */
    others(given: object, ...taken: PropertyKey[]) {
      const { ...others } = given as Record<PropertyKey, unknown>;
      for (const key of taken) delete others[key];
      return others;
    },
    /** A private member holds what has been guarded, or is a method of the page. */
    privately: (found: unknown) => (typeof found === 'function' ? own(found) : found),
    missing(name: string): never {
      throw new ReferenceError(`${name} is not defined`);
    },
    own,
    ownClass,
    regex: (pattern: string, flags: string) => new RegExp(pattern, flags),
    template: (parts: unknown[], raw: string[]) => Object.defineProperty(parts, 'raw', { value: raw }),
    /** `super` would lead a method that is called without a receiver to the global object. */
    checkReceiver(receiver: unknown) {
      if (value(receiver) !== receiver) throw new TypeError('A method needs its receiver');
    },
  };
}
