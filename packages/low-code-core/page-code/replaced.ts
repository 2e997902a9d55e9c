import type { Guards } from './guards';
import { parseJson, stringifyJson } from './json';
import { type Call, own } from './known';
import { makeDate, readDate } from './localDates';

/** What runs in the place of built-ins that would lead page code past its guards, or that phones lack something of. */
export function replaceBuiltIns({ wrapWithMembers, wrap }: Guards) {
  // Without what a description inherits.
  const wrapDescriptor = (given: object) => wrapWithMembers({ ...given }) as PropertyDescriptor;
  const define = (on: object, key: PropertyKey, given: object) => Object.defineProperty(on, key, wrapDescriptor(given));

  function defineAll(on: object, given?: object) {
    const all = { ...given } as Record<PropertyKey, object>;
    for (const key of Reflect.ownKeys(all)) define(on, key, all[key]);
    return on;
  }

  const replacements: [builtIn: unknown, run: (...args: never[]) => unknown][] = [
    [Function, rejectFunctionConstructor],
    [Function.prototype.bind, bind],
    [Promise.resolve, resolve],
    [JSON.parse, parseJson],
    [JSON.stringify, stringifyJson],
    [Date, makeDate],
    [Date.parse, (text: unknown) => readDate(String(text)).getTime()],
    // Libraries know their own records by registered symbols, React its elements, so pages have a registry of their own.
    [Symbol.for, (key: unknown) => Symbol.for(`page code: ${String(key)}`)],

    // These name the members of a record, which can hold what page code itself may not. Engines and built-ins call some by
    // their names, such as `then` and `toJSON`, and ask nobody.
    [Object.defineProperty, define],
    [
      Reflect.defineProperty,
      (on: object, key: PropertyKey, given: object) => Reflect.defineProperty(on, key, wrapDescriptor(given)),
    ],
    [Object.defineProperties, defineAll],
    [Object.create, (prototype: object, given?: object) => defineAll(Object.create(prototype), given)],
    [
      Object.fromEntries,
      (entries: Iterable<[PropertyKey, unknown]>) =>
        Object.fromEntries(Array.from(entries, ({ 0: name, 1: member }) => [name, wrap(member)])),
    ],
  ];
  return replacements as [unknown, Call][];
}

function rejectFunctionConstructor() {
  throw new TypeError("Page code can't make functions of texts");
}

/** What page code binds is as much its own as before. Of a stand-in it would inherit the real thing. */
function bind(this: unknown, ...args: unknown[]) {
  return own(Object.setPrototypeOf(Reflect.apply(Function.prototype.bind, this as Call, args), Function.prototype));
}

/** A phone's engine has one promise for each of the simplest values, which pages would share with the app. */
function resolve(this: unknown, given: unknown) {
  return Reflect.construct(Promise, [(settle: Call) => settle(given)], this as Call);
}
