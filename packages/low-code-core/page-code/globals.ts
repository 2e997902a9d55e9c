import { createClock } from './clock';
import { createConsole } from './console';
import { createGuards, type Guards } from './guards';
import { type Call, forPage, share } from './known';
import { createMatches } from './lastMatch';
import { replaceBuiltIns } from './replaced';
import { structuredClone } from './structuredClone';
import { createTimers } from './timers';

/**
 * The built-ins that page code finds by their names. To allow one more:
 * - Name it here. Page code then gets a stand-in of it, for which nothing else is needed as long as it neither runs texts nor
 *   calls or changes things behind the guards' back. What does has something in its place in `replaced.ts`.
 * - Look at all that it gives or throws. What was made by something without a name here is undefined to page code, unless
 *   `nameless` makes one of that kind: `btoa('中')` throws a `DOMException`, and a `catch` would find nothing.
 * - Run the samples, which go through all that page code can reach.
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
 * Texts that make what page code can come upon without a name for it. The prototypes of most would pass as data otherwise,
 * and all code shares them.
 */
const unnamedBuiltIns = [
  ...['[].values()', '""[Symbol.iterator]()', 'new Map().values()', 'new Set().values()', '"".matchAll(/a/g)'],
  ...['Iterator', 'Iterator.from({ next() {} })', '[].values().map(x => x)'],
  ...['new URLSearchParams().entries()', 'new DOMException()'],
  ...['new Intl.Segmenter().segment("")', 'new Intl.Segmenter().segment("")[Symbol.iterator]()'],
  ...['function*() {}', 'async function*() {}'],
];

/** Undefined where the engine doesn't know it, so that page code can't have it either. */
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
  if (!isLoaded) share(...builtIns.map(name => realm[name]), ...unnamedBuiltIns.map(evaluate));
  isLoaded = true;
}

/** The only common method of lists that a phone's engine lacks. */
const toSorted = forPage(function (this: unknown[], compare?: (one: unknown, other: unknown) => number) {
  return [...this].sort(compare);
});

export type PageGlobals = {
  guards: Guards;
  /** Whether page code finds something by that name without declaring it. */
  has: (name: string) => boolean;
  get: (name: string) => unknown;
  /** Runs code of the page. */
  run: <Result>(code: () => Result) => Result;
  /** Stops the page's code, and what it has left running. */
  stop: () => void;
};

/**
 * All that the code of one page finds without declaring it. What it changes there counts for that page alone. `onLate` is
 * called when the code has been stopped because it kept the app waiting.
 */
export function createGlobals(onTimeout = () => {}): PageGlobals {
  loadBuiltIns();
  const clock = createClock(onTimeout);
  const { matchFunctions, lastMatch, invalidateMatch } = createMatches();
  const replacements = new Map<unknown, Call>(matchFunctions);
  const guards = createGuards(replacements, () => {
    invalidateMatch();
    clock.checkTime();
  });
  for (const [builtIn, run] of replaceBuiltIns(guards)) replacements.set(builtIn, run);
  Object.defineProperties(guards.wrap(RegExp), lastMatch);
  if (!('toSorted' in Array.prototype)) {
    Object.assign(guards.wrap(Array.prototype) as object, { toSorted: guards.wrap(toSorted) });
  }
  const timers = createTimers();
  const ownGlobals: Record<string, unknown> = forPage({
    console: forPage(createConsole()),
    structuredClone: (given: unknown) => structuredClone(given),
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
