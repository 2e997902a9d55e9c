import { getOwn, isObject } from '../schema/records';
import { createClock } from './clock';
import { createGuards, type Guards } from './guards';
import { type Call, forPage, isOpen, own, share } from './known';
import { createMatches } from './lastMatch';
import { makeDate, readDate } from './localDates';
import { structuredClone } from './structuredClone';
import { createTimers } from './timers';

type Callback = (this: unknown, key: string, value: unknown) => unknown;

/**
 * The built-ins that page code finds by their names. To allow one more, name it here: it may then be given, and may give, all
 * that page code may have anyway. What it gives of another kind is undefined to page code, unless a text below makes one of
 * that kind: `btoa('中')` throws a `DOMException`, which has no name here, and a `catch` would find nothing. What could lead
 * to other code than the page's, or change what all code shares, needs something in its place (`replaced`).
 */
const builtIns = [
  ...['Object', 'Function', 'Array', 'String', 'Number', 'Boolean', 'BigInt', 'Symbol', 'RegExp', 'Date', 'Promise'],
  ...['Math', 'JSON', 'Reflect', 'Intl', 'Map', 'Set', 'WeakMap', 'WeakSet', 'ArrayBuffer', 'DataView'],
  ...['Uint8Array', 'Int8Array', 'Uint8ClampedArray', 'Uint16Array', 'Int16Array', 'Uint32Array', 'Int32Array'],
  ...['Float32Array', 'Float64Array', 'Error', 'TypeError', 'RangeError', 'SyntaxError', 'ReferenceError', 'EvalError'],
  ...['URIError', 'AggregateError', 'parseInt', 'parseFloat', 'isNaN', 'isFinite', 'encodeURIComponent'],
  ...['decodeURIComponent', 'encodeURI', 'decodeURI', 'escape', 'unescape', 'URLSearchParams'],
  ...['btoa', 'atob'],
];

/** Texts that make what page code can come upon without a name for it. */
const nameless = [
  ...['[].values()', '""[Symbol.iterator]()', 'new Map().values()', 'new Set().values()', '"".matchAll(/a/g)'],
  ...['Iterator', 'Iterator.from({ next() {} })', '[].values().map(x => x)'],
  ...['new URLSearchParams().entries()', 'Temporal', 'new Error()', '(async () => {})()'],
  ...['new Intl.Segmenter().segment("")', 'new Intl.Segmenter().segment("")[Symbol.iterator]()'],
  'new DOMException()',
  ...['(function() { return arguments })()', '(function() { "use strict"; return arguments })()'],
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

/** What runs in the place of built-ins that would lead page code past its guards, on every page. */
const replaced = new Map<unknown, Call>();

function loadBuiltIns() {
  const functions = ['function(){}', 'function*(){}', 'async function(){}', 'async function*(){}'].map(evaluate);
  for (const made of functions) if (made) replaced.set(Object.getPrototypeOf(made).constructor, refuseToMakeFunctions);
  replaced.set(Function.prototype.bind, bind);
  replaced.set(Date, makeDate);
  replaced.set(Date.parse, text => readDate(String(text)).getTime());
  replaced.set(Promise.resolve, resolve);
  replaced.set(JSON.parse, parseJson as Call);
  replaced.set(JSON.stringify, stringifyJson as Call);
  // Libraries know their own records by registered symbols, React its elements, so pages have a registry of their own.
  replaced.set(Symbol.for, key => Symbol.for(registry + String(key)));
  replaced.set(Symbol.keyFor, symbol => Symbol.keyFor(symbol as symbol)?.slice(registry.length));
  share(...builtIns.map(name => realm[name]), ...functions, ...nameless.map(evaluate));
}

const registry = 'page code: ';

/** What page code binds is as much its own as before. Of a stand-in it would inherit the real thing. */
function bind(this: unknown, ...args: unknown[]) {
  return own(Object.setPrototypeOf(Reflect.apply(Function.prototype.bind, this as Call, args), Function.prototype));
}

/** A phone's engine has one promise for each of the simplest values, which pages would share with the app. */
function resolve(this: unknown, given: unknown) {
  if (given instanceof Promise) return given;
  return Reflect.construct(Promise, [(settle: Call) => settle(given)], this as Call);
}

const toSorted = forPage(function (this: unknown[], compare?: (one: unknown, other: unknown) => number) {
  return [...this].sort(compare);
});

/**
 * What runs in the place of functions that name the members of a record. Engines and built-ins use some by their names, such
 * as `then` and `toJSON`, and a record can hold what page code itself may not.
 */
function createDefining({ hand, value }: Guards): [unknown, Call][] {
  // Without what a description inherits, and with its functions as the page gets them: the engine calls them by itself.
  const describe = (given: unknown) => (isObject(given) ? hand({ ...given }) : given) as PropertyDescriptor;

  function defineAll(target: object, given: object) {
    const descriptions: Record<PropertyKey, unknown> = { ...given };
    for (const key of Reflect.ownKeys(descriptions)) Object.defineProperty(target, key, describe(descriptions[key]));
    return target;
  }
  const defining: [unknown, (...args: never[]) => unknown][] = [
    [
      Object.defineProperty,
      (target: object, key: PropertyKey, it: unknown) => Object.defineProperty(target, key, describe(it)),
    ],
    [
      Reflect.defineProperty,
      (target: object, key: PropertyKey, it: unknown) => Reflect.defineProperty(target, key, describe(it)),
    ],
    [Object.defineProperties, defineAll],
    [
      Object.fromEntries,
      (entries: Iterable<[PropertyKey, unknown]>) =>
        Object.fromEntries(Array.from(entries, ({ 0: name, 1: member }) => [name, value(member)])),
    ],
    [Object.create, (prototype: object, given?: object) => defineAll(Object.create(prototype), given ?? {})],
  ];
  return defining as [unknown, Call][];
}

function refuseToMakeFunctions() {
  throw new TypeError("Page code can't make functions of texts");
}

// The engine hands callbacks what a record inherits, once they have deleted its own.

function stringifyJson(value: unknown, replacer?: Callback | string[], space?: string | number): string | undefined {
  if (Array.isArray(replacer)) {
    const text = stringifyJson(value);
    return text && JSON.stringify(JSON.parse(text), replacer, space);
  }
  const replace: Callback = function (key, member) {
    const held = getOwn(this, key);
    // A record of the page may hold what the page may not.
    const read = held === undefined || (isObject(held) && !isOpen(held)) ? undefined : member;
    return typeof replacer === 'function' ? Reflect.apply(replacer, this, [key, read]) : read;
  };
  return JSON.stringify(value, replace, space);
}

function parseJson(text: string, reviver?: Callback) {
  const parsed = JSON.parse(text);
  return typeof reviver === 'function' ? revive({ '': parsed }, '', reviver) : parsed;
}

function revive(holder: Record<string, unknown>, key: string, reviver: Callback): unknown {
  const value = Object.hasOwn(holder, key) ? holder[key] : undefined;
  // A reviver can put anything here.
  if (typeof value === 'object' && value && isOpen(value)) {
    const record = value as Record<string, unknown>;
    for (const name of Object.keys(record)) {
      const revived = revive(record, name, reviver);
      if (revived === undefined) delete record[name];
      else record[name] = revived;
    }
  }
  return Reflect.apply(reviver, holder, [key, value]);
}

export type PageGlobals = {
  guards: Guards;
  get: (name: string) => unknown;
  /** Runs code of the page. */
  run: <Result>(code: () => Result) => Result;
  /** Stops the page's code, and what it has left running. */
  end: () => void;
};

const ownNames = [
  ...['undefined', 'NaN', 'Infinity', 'console', 'setTimeout', 'setInterval', 'clearTimeout', 'clearInterval'],
  'structuredClone',
];

export function isGlobal(name: string) {
  return ownNames.includes(name) || (builtIns.includes(name) && realm[name] !== undefined);
}

/**
 * All that the code of one page finds without declaring it. What it changes there counts for that page alone. `onLate` is
 * called when the code has been stopped because it kept the app waiting.
 */
export function createGlobals(onLate = () => {}): PageGlobals {
  if (!replaced.size) loadBuiltIns();
  const clock = createClock(onLate);
  const { matching, lastMatch, interrupt } = createMatches();
  const ofPage = new Map([...replaced, ...matching]);
  const guards = createGuards(ofPage, () => {
    interrupt();
    clock.keepGoing();
  });
  for (const [real, run] of createDefining(guards)) ofPage.set(real, run);
  Object.defineProperties(guards.value(RegExp), lastMatch);
  // The only common method of lists that a phone's engine lacks.
  if (!('toSorted' in Array.prototype)) {
    Object.assign(guards.value(Array.prototype) as object, { toSorted: guards.value(toSorted) });
  }
  const timers = createTimers();
  const made: Record<string, unknown> = forPage({
    undefined,
    NaN: Number.NaN,
    Infinity: Number.POSITIVE_INFINITY,
    console: forPage(createConsole()),
    structuredClone: (given: unknown) => structuredClone(given),
    ...timers.functions,
  });
  return {
    guards,
    get: name => guards.value((Object.hasOwn(made, name) ? made : realm)[name]),
    run: clock.run,
    end() {
      clock.end();
      timers.end();
    },
  };
}

/** All that a browser's console knows: a call that somebody forgot in there mustn't end an action. */
function createConsole() {
  const print =
    (level: 'log' | 'info' | 'debug' | 'warn') =>
    (...args: unknown[]) =>
      console[level](...args);
  const log = print('log');
  const nothing = () => {};
  return {
    ...{ log, info: print('info'), debug: print('debug'), warn: print('warn') },
    // A phone reports errors from there as the app's own, and hands on what they hold as it is.
    error: print('warn'),
    ...{ table: log, dir: log, dirxml: log, trace: log, group: log, groupCollapsed: log, groupEnd: nothing },
    ...{ time: nothing, timeLog: nothing, timeEnd: nothing, timeStamp: nothing, count: nothing, countReset: nothing },
    ...{ assert: nothing, clear: nothing, profile: nothing, profileEnd: nothing },
  };
}
