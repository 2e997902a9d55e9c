import { canChange, guards, share, standInFor } from './guards';

type Call = (...args: unknown[]) => unknown;

const unchangedNames = [
  ...['Array', 'String', 'Number', 'Boolean', 'Symbol', 'BigInt', 'Math', 'JSON', 'Date', 'Promise', 'Intl'],
  ...['Map', 'Set', 'WeakMap', 'WeakSet', 'ArrayBuffer', 'DataView', 'Uint8Array', 'Int8Array', 'Uint8ClampedArray'],
  ...['Uint16Array', 'Int16Array', 'Uint32Array', 'Int32Array', 'Float32Array', 'Float64Array'],
  ...['Error', 'TypeError', 'RangeError', 'SyntaxError', 'ReferenceError', 'EvalError', 'URIError', 'AggregateError'],
  ...['parseInt', 'parseFloat', 'isNaN', 'isFinite', 'encodeURIComponent', 'decodeURIComponent'],
  ...['encodeURI', 'decodeURI', 'escape', 'unescape'],
];

/** All that page code finds without declaring it. */
export function createGlobals(): Map<string, unknown> {
  const realm = globalThis as unknown as Record<string, unknown>;
  const unchanged = unchangedNames.filter(name => realm[name] !== undefined).map(name => [name, realm[name]] as const);
  share(Object, Function, RegExp, ...unchanged.map(([, value]) => value));
  share([].values(), ''[Symbol.iterator](), new Map().values(), new Set().values());

  const constructors = {
    Object: createObject(),
    Function: createFunction(),
    // The app's own also tells the last text that the app has matched.
    RegExp: asConstructor((pattern, flags) => new RegExp(pattern as string, flags as string), RegExp),
  };
  standInFor(Object, constructors.Object);
  standInFor(RegExp, constructors.RegExp);

  return new Map<string, unknown>([
    ...unchanged,
    ...Object.entries(constructors),
    ['undefined', undefined],
    ['NaN', Number.NaN],
    ['Infinity', Number.POSITIVE_INFINITY],
    ['console', createConsole()],
    ['setTimeout', timer(setTimeout)],
    ['setInterval', timer(setInterval)],
    ['clearTimeout', (id?: number) => clearTimeout(id)],
    ['clearInterval', (id?: number) => clearInterval(id)],
  ]);
}

/** A function that `new` and `instanceof` take for the real constructor. */
function asConstructor(create: Call, real: { prototype: object }) {
  function Constructor(...args: unknown[]) {
    return create(...args);
  }
  Constructor.prototype = real.prototype;
  return Constructor;
}

function createFunction() {
  const refused = asConstructor(() => {
    throw new TypeError("Page code can't make functions of texts");
  }, Function);
  for (const kind of ['function(){}', 'function*(){}', 'async function(){}', 'async function*(){}']) {
    try {
      const made = new Function(`return ${kind}`)();
      share(made);
      standInFor(Object.getPrototypeOf(made).constructor, refused);
    } catch {
      // The engine doesn't know this kind, so page code can't have one either.
    }
  }
  for (const name of ['__defineGetter__', '__defineSetter__', '__lookupGetter__', '__lookupSetter__']) {
    standInFor((Object.prototype as unknown as Record<string, unknown>)[name], undefined);
  }
  return refused;
}

function createObject() {
  const real = Object as unknown as Record<string, Call>;
  const reading = ['keys', 'values', 'entries', 'fromEntries', 'is', 'create', 'hasOwn', 'groupBy'];
  const asking = ['isFrozen', 'isSealed', 'isExtensible', 'getOwnPropertyNames', 'getOwnPropertySymbols'];
  const changing = ['assign', 'defineProperty', 'defineProperties', 'setPrototypeOf', 'freeze', 'seal'];

  const describe = (target: object, key: PropertyKey) => {
    const found = Object.getOwnPropertyDescriptor(target, key);
    return found && 'value' in found ? { ...found, value: guards.value(found.value) } : found;
  };
  const known = [...reading, ...asking].filter(name => name in real).map(name => [name, real[name]]);
  const guarded = [...changing, 'preventExtensions'].map(name => [
    name,
    (target: unknown, ...rest: unknown[]) => (canChange(target) ? real[name](target, ...rest) : target),
  ]);
  const PageObject = asConstructor(value => Object(value), Object);
  return Object.assign(PageObject, Object.fromEntries([...known, ...guarded]), {
    getPrototypeOf: (target: unknown) => guards.value(Object.getPrototypeOf(target)),
    getOwnPropertyDescriptor: describe,
    getOwnPropertyDescriptors: (target: object) =>
      Object.fromEntries(Reflect.ownKeys(target).map(key => [key, describe(target, key)])),
  });
}

const createConsole = () =>
  Object.fromEntries(
    (['log', 'info', 'warn', 'error', 'debug'] as const).map(level => [
      level,
      (...args: unknown[]) => console[level](...args),
    ]),
  );

/** Takes functions only: a text would run unguarded. What fails later fails in silence, like all page code. */
const timer =
  (start: (run: () => void, delay?: number) => unknown) =>
  (run: unknown, delay?: number, ...args: unknown[]) => {
    if (typeof run !== 'function') throw new TypeError('A timer of page code takes a function');
    return start(() => {
      try {
        run(...args);
      } catch {}
    }, delay);
  };
