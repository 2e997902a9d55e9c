/*
 * Page code is downloaded. It works on the app's own records, so it runs in the app's own realm, and must not get hold of
 * what all code shares there: the built-ins, their prototypes and methods, the app's libraries. Whatever it is given
 * therefore passes one door, `value`, which hands out the page's own stand-in for such a thing. A stand-in inherits all of
 * it, can be written to without harm, and lets what it is called with, and what that gives, pass the same door.
 */

export type Call = (...args: unknown[]) => unknown;

export const isObject = (value: unknown): value is object =>
  (typeof value === 'object' && value !== null) || typeof value === 'function';

const shared = new WeakSet<object>([globalThis]);

const isShared = (value: unknown): value is object => isObject(value) && shared.has(value);

/** Keeps from page code the values themselves and all that can be reached from them. */
export function share(...values: unknown[]) {
  while (values.length) {
    const value = values.pop();
    if (!isObject(value) || shared.has(value)) continue;
    shared.add(value);
    values.push(Object.getPrototypeOf(value));
    for (const key of Reflect.ownKeys(value)) {
      const { value: member, get, set } = Object.getOwnPropertyDescriptor(value, key) ?? {};
      values.push(member, get, set);
    }
  }
}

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

/** What a chain with `?.` has come to. */
type Step = {
  found: unknown;
  /** Undefined where there is nothing to go on from. */
  some: Step | undefined;
  to: (key: unknown) => Step;
  call: (...args: unknown[]) => Step;
};

export type Guards = ReturnType<typeof createGuards>;

/** The door of one page, and what its guarded source calls. `replaced` holds what runs in the place of some functions. */
export function createGuards(replaced: ReadonlyMap<unknown, Call>) {
  const standIns = new Map<object, object>();
  const reals = new WeakMap<object, object>();
  const realOf = (value: unknown) => (isObject(value) && reals.get(value)) || value;

  /** What page code gets in the place of a value. Of the global object, nothing. */
  function value(given: unknown): unknown {
    if (!isShared(given)) return given;
    return given === globalThis ? undefined : (standIns.get(given) ?? createStandIn(given));
  }

  function createStandIn(real: object) {
    const standIn = typeof real === 'function' ? createFunction(real as Call) : Object.create(real);
    standIns.set(real, standIn);
    reals.set(standIn, real);
    return standIn;
  }

  function createFunction(real: Call) {
    const run = replaced.get(real) ?? real;
    const pass = lookingFunctions.has(real) ? realOf : value;
    // The app tells records and lists by their prototypes. All else that the page makes follows what it has changed.
    const isData = real === Object || real === Array;
    const call = (receiver: unknown, args: unknown[]) => value(Reflect.apply(run, pass(receiver), args.map(pass)));

    function Constructor(this: unknown, ...args: unknown[]) {
      if (!new.target) return call(this, args);
      const maker = value(new.target) as Call;
      return value(Reflect.construct(run, args.map(value), isData && maker === Constructor ? real : maker));
    }
    const { method } = {
      method(...args: unknown[]) {
        return call(this, args);
      },
    };
    const standIn = isObject(real.prototype) ? Constructor : method;
    if (standIn === Constructor) Constructor.prototype = value(real.prototype);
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

  function get(target: unknown, name: unknown): unknown {
    // A record in the place of a name could read as another one the second time.
    const key = isObject(name) ? String(name) : (name as PropertyKey);
    const found = (target as Record<PropertyKey, unknown>)[key];
    if (found !== undefined && !isShared(found)) return found;
    const change = findChange(target, key);
    return change ? Reflect.get(change, key, target) : value((realOf(target) as Record<PropertyKey, unknown>)[key]);
  }

  function bind(method: unknown, receiver: unknown, name?: unknown): Call {
    if (typeof method !== 'function') throw new TypeError(`${String(name ?? method)} is not a function`);
    return (...args) => Reflect.apply(method, receiver, args);
  }

  const createStep = (found: unknown, receiver?: unknown): Step => ({
    found,
    get some() {
      return found === undefined || found === null ? undefined : this;
    },
    to: key => createStep(get(found, key), found),
    call: (...args) => createStep(value(bind(found, receiver)(...args))),
  });

  return {
    value,
    get,
    bind,
    method: (target: unknown, key: unknown) => bind(get(target, key), target, key),
    isInstance: (made: unknown, maker: unknown) => made instanceof (realOf(maker) as Call),
    begin: (first: unknown) => createStep(first),
    end: (last: Step | undefined) => last?.found,
    /** A member that destructuring or a loop writes to. */
    place: (target: Record<PropertyKey, unknown>, key: PropertyKey) => ({
      set value(given: unknown) {
        target[key] = value(given);
      },
    }),
    missing(name: string): never {
      throw new ReferenceError(`${name} is not defined`);
    },
  };
}
