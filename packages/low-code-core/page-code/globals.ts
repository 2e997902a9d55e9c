import { type AnyFunction, allowlistReachableObjects, grantPageCodeFullAccess } from './allowlist';
import { createBuiltInReplacements } from './builtInReplacements';
import { createPageConsole } from './console';
import { createSandboxGuards, type SandboxGuards } from './guards';
import { createRegExpStatics } from './regExpStatics';
import { structuredCloneForPageCode } from './structuredCloneForPageCode';
import { createPageTimeLimit } from './timeLimit';
import { createPageTimers } from './timers';

/**
 * Names of the built-ins that page code can use. Page code gets a wrapper of each one. To allow another built-in:
 * - Add its name to the list. If the built-in compiles strings, or calls or changes objects without passing the
 *   sandbox's guards, also add a replacement in `createBuiltInReplacements`.
 * - Check which objects the built-in returns or throws. If their class isn't in the list, page code gets undefined
 *   instead. To prevent this, add an example to `unnamedBuiltIns`, such as the `DOMException` that `btoa('中')` throws.
 * - Run the samples in `samples.ts`. They explore everything that page code can access.
 */
const builtIns = [
  ...['undefined', 'NaN', 'Infinity'],
  ...['Object', 'Function', 'Array', 'String', 'Number', 'Boolean', 'BigInt', 'Symbol', 'RegExp', 'Date', 'Promise'],
  ...['Math', 'JSON', 'Reflect', 'Intl', 'Map', 'Set', 'WeakMap', 'WeakSet', 'ArrayBuffer', 'DataView'],
  ...['Uint8Array', 'Int8Array', 'Uint8ClampedArray', 'Uint16Array', 'Int16Array', 'Uint32Array', 'Int32Array'],
  ...['Float32Array', 'Float64Array', 'Error', 'TypeError', 'RangeError', 'SyntaxError', 'ReferenceError', 'EvalError'],
  ...['URIError', 'AggregateError', 'parseInt', 'parseFloat', 'isNaN', 'isFinite', 'encodeURIComponent'],
  ...['decodeURIComponent', 'encodeURI', 'decodeURI', 'escape', 'unescape', 'btoa', 'atob', 'URLSearchParams'],
];

/**
 * Code that creates built-in objects without a global class name, such as iterators. The app uses the same prototypes,
 * so page code must only get wrappers of them.
 */
const unnamedBuiltIns = [
  ...['[].values()', '""[Symbol.iterator]()', 'new Map().values()', 'new Set().values()', '"".matchAll(/a/g)'],
  ...['Iterator', 'Iterator.from({ next() {} })', '[].values().map(x => x)'],
  ...['new URLSearchParams().entries()', 'new DOMException()'],
  ...['new Intl.Segmenter().segment("")', 'new Intl.Segmenter().segment("")[Symbol.iterator]()'],
  ...['function*() {}', 'async function*() {}'],
];

/** Evaluates an expression. Returns undefined if the JavaScript engine doesn't support its syntax or built-ins. */
function evaluate(text: string): unknown {
  try {
    return new Function(`return ${text}`)();
  } catch {
    return undefined;
  }
}

const realm = globalThis as unknown as Record<string, unknown>;

let isLoaded = false;

function loadBuiltIns() {
  if (!isLoaded) allowlistReachableObjects(...builtIns.map(name => realm[name]), ...unnamedBuiltIns.map(evaluate));
  isLoaded = true;
}

/** `Array.prototype.toSorted`, the only common array method that Hermes lacks. */
const toSorted = grantPageCodeFullAccess(function (
  this: unknown[],
  compare?: (one: unknown, other: unknown) => number,
) {
  return [...this].sort(compare);
});

export type PageGlobals = {
  guards: SandboxGuards;
  /** Whether the name is a global that page code can use, such as `Math`. */
  has: (name: string) => boolean;
  get: (name: string) => unknown;
  /** Runs page code with a time limit. */
  run: <Result>(code: () => Result) => Result;
  /** Stops the page's code and its timers for good. */
  stop: () => void;
};

/**
 * Creates the global variables for the code of one page. Changes by that code don't affect the app or other pages.
 * `onTimeout` is called after the code was stopped for blocking the app too long.
 */
export function createPageGlobals(onTimeout = () => {}): PageGlobals {
  loadBuiltIns();
  const clock = createPageTimeLimit(onTimeout);
  const { matchFunctions, lastMatch, invalidateMatch } = createRegExpStatics();
  const replacements = new Map<unknown, AnyFunction>(matchFunctions);
  const guards = createSandboxGuards(replacements, () => {
    invalidateMatch();
    clock.checkTime();
  });
  for (const [builtIn, run] of createBuiltInReplacements(guards)) replacements.set(builtIn, run);
  Object.defineProperties(guards.wrap(RegExp), lastMatch);
  if (!('toSorted' in Array.prototype)) {
    Object.assign(guards.wrap(Array.prototype) as object, { toSorted: guards.wrap(toSorted) });
  }
  const timers = createPageTimers();
  const ownGlobals: Record<string, unknown> = grantPageCodeFullAccess({
    console: grantPageCodeFullAccess(createPageConsole()),
    structuredClone: (given: unknown) => structuredCloneForPageCode(given),
    ...timers.functions,
  });
  return {
    guards,
    has: name => Object.hasOwn(ownGlobals, name) || (builtIns.includes(name) && name in realm),
    get: name => guards.wrap((Object.hasOwn(ownGlobals, name) ? ownGlobals : realm)[name]),
    run: clock.run,
    stop() {
      clock.end();
      timers.end();
    },
  };
}
