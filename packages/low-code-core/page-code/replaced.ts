import type { Guards } from './guards';
import { parseJson, stringifyJson } from './json';
import { type Call, own } from './known';
import { makeDate, readDate } from './localDates';

/** Returns replacements for built-ins that would bypass the guards or that are incomplete on phones. */
export function replaceBuiltIns({ wrapWithMembers, wrap }: Guards) {
  // Copies a property descriptor without its inherited members, and wraps its value.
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
    // Pages have their own symbol registry. With the app's symbols, they could forge React elements, for example.
    [Symbol.for, (key: unknown) => Symbol.for(`page code: ${String(key)}`)],

    // These create members with any name. The engine calls some names by itself, such as `then` and `toJSON`, without
    // passing the guards. So the values are wrapped here.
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

/** Registers the bound function as one of the page. Resets its prototype, as a bound wrapper inherits the original. */
function bind(this: unknown, ...args: unknown[]) {
  return own(Object.setPrototypeOf(Reflect.apply(Function.prototype.bind, this as Call, args), Function.prototype));
}

/** Always creates a new promise. For simple values such as `true`, Hermes returns promises that all code shares. */
function resolve(this: unknown, given: unknown) {
  return Reflect.construct(Promise, [(settle: Call) => settle(given)], this as Call);
}
