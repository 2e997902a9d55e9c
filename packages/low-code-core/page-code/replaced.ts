import { isObject } from '../schema/records';
import type { Guards } from './guards';
import { parseJson, stringifyJson } from './json';
import { type Call, own } from './known';
import { makeDate, readDate } from './localDates';

/** Libraries know their own records by registered symbols, React its elements, so pages have a registry of their own. */
const registry = 'page code: ';

/**
 * What runs in the place of built-ins that would lead page code past its guards, or that phones lack something of.
 * `functions` are one of each kind.
 */
export function replaceBuiltIns({ hand, value }: Guards, functions: object[]) {
  // Without what a description inherits, and with its functions as the page gets them: the engine calls them by itself.
  const describe = (given: unknown) => (isObject(given) ? hand({ ...given }) : given) as PropertyDescriptor;

  function defineAll(target: object, given: object = {}) {
    const descriptions: Record<PropertyKey, unknown> = { ...given };
    for (const key of Reflect.ownKeys(descriptions)) Object.defineProperty(target, key, describe(descriptions[key]));
    return target;
  }

  const runs: [builtIn: unknown, run: (...args: never[]) => unknown][] = [
    ...functions.map((made): [unknown, Call] => [Object.getPrototypeOf(made).constructor, refuseToMakeFunctions]),
    [Function.prototype.bind, bind],
    [Promise.resolve, resolve],
    [JSON.parse, parseJson],
    [JSON.stringify, stringifyJson],
    [Date, makeDate],
    [Date.parse, (text: unknown) => readDate(String(text)).getTime()],
    [Symbol.for, (key: unknown) => Symbol.for(registry + String(key))],
    [Symbol.keyFor, (symbol: symbol) => Symbol.keyFor(symbol)?.slice(registry.length)],

    // These name the members of a record. Engines and built-ins use some by their names, such as `then` and `toJSON`, and a
    // record can hold what page code itself may not.
    [
      Object.defineProperty,
      (on: object, key: PropertyKey, it: unknown) => Object.defineProperty(on, key, describe(it)),
    ],
    [
      Reflect.defineProperty,
      (on: object, key: PropertyKey, it: unknown) => Reflect.defineProperty(on, key, describe(it)),
    ],
    [Object.defineProperties, defineAll],
    [Object.create, (prototype: object, given?: object) => defineAll(Object.create(prototype), given)],
    [
      Object.fromEntries,
      (entries: Iterable<[PropertyKey, unknown]>) =>
        Object.fromEntries(Array.from(entries, ({ 0: name, 1: member }) => [name, value(member)])),
    ],
  ];
  return runs as [unknown, Call][];
}

function refuseToMakeFunctions() {
  throw new TypeError("Page code can't make functions of texts");
}

/** What page code binds is as much its own as before. Of a stand-in it would inherit the real thing. */
function bind(this: unknown, ...args: unknown[]) {
  return own(Object.setPrototypeOf(Reflect.apply(Function.prototype.bind, this as Call, args), Function.prototype));
}

/** A phone's engine has one promise for each of the simplest values, which pages would share with the app. */
function resolve(this: unknown, given: unknown) {
  if (given instanceof Promise) return given;
  return Reflect.construct(Promise, [(settle: Call) => settle(given)], this as Call);
}
