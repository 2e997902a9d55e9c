import { type AnyFunction, markFunctionAsPageCode } from './allowlist';
import type { SandboxGuards } from './guards';
import { parseJsonForPageCode, safeStringifyForPageCode } from './json';
import { constructPageDate, parsePageDate } from './localDates';

/** Returns replacements for built-ins that would bypass the sandbox or that are incomplete on phones. */
export function createBuiltInReplacements({ wrapWithMembers, wrap }: SandboxGuards) {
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
    [JSON.parse, parseJsonForPageCode],
    [JSON.stringify, safeStringifyForPageCode],
    [Date, constructPageDate],
    [Date.parse, (text: unknown) => parsePageDate(String(text)).getTime()],
    // Gives pages their own symbols. With the app's symbols, page code could forge React elements, for example.
    [Symbol.for, (key: unknown) => Symbol.for(`page code: ${String(key)}`)],

    // These built-ins can create members that the engine calls by itself, such as `then` and `toJSON`. Those calls
    // bypass the guards, so the values are already wrapped here.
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
  return replacements as [unknown, AnyFunction][];
}

function rejectFunctionConstructor() {
  throw new TypeError("Page code can't make functions of texts");
}

/**
 * Replaces `Function.prototype.bind` in page code. Resets the prototype of the bound function, which would otherwise be
 * the original, unguarded function.
 */
function bind(this: unknown, ...args: unknown[]) {
  return markFunctionAsPageCode(
    Object.setPrototypeOf(Reflect.apply(Function.prototype.bind, this as AnyFunction, args), Function.prototype),
  );
}

/**
 * Replaces `Promise.resolve` in page code. For simple values such as `true`, Hermes returns the same promise object
 * every time, so page code could change a promise that the app uses.
 */
function resolve(this: unknown, given: unknown) {
  return Reflect.construct(Promise, [(settle: AnyFunction) => settle(given)], this as AnyFunction);
}
