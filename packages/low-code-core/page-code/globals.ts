import { canChange, guards, isObject, share, standInFor } from './guards';

type Call = (...args: unknown[]) => unknown;
type Callback = (this: unknown, key: string, value: unknown) => unknown;

const unchangedNames = [
  ...['Array', 'String', 'Number', 'Boolean', 'BigInt', 'Math', 'Date', 'Promise', 'Intl'],
  ...['Map', 'Set', 'WeakMap', 'WeakSet', 'ArrayBuffer', 'DataView', 'Uint8Array', 'Int8Array', 'Uint8ClampedArray'],
  ...['Uint16Array', 'Int16Array', 'Uint32Array', 'Int32Array', 'Float32Array', 'Float64Array'],
  ...['Error', 'TypeError', 'RangeError', 'SyntaxError', 'ReferenceError', 'EvalError', 'URIError', 'AggregateError'],
  ...['parseInt', 'parseFloat', 'isNaN', 'isFinite', 'encodeURIComponent', 'decodeURIComponent'],
  ...['encodeURI', 'decodeURI', 'escape', 'unescape'],
];

/** Texts of what page code can come upon without a name for it. */
const nameless = [
  ...['[].values()', '""[Symbol.iterator]()', 'new Map().values()', 'new Set().values()', '"".matchAll(/a/g)'],
  ...['Iterator', 'Iterator.from({ next() {} })', '[].values().map(x => x)'],
  ...['new Intl.Segmenter().segment("")', 'new Intl.Segmenter().segment("")[Symbol.iterator]()'],
];

/** All that page code finds without declaring it. */
export function createGlobals(): Map<string, unknown> {
  const realm = globalThis as unknown as Record<string, unknown>;
  const constructors = {
    Object: createObject(),
    Function: replaceMakersOfFunctions(),
    // The app's own also tells the last text that the app has matched.
    RegExp: asConstructor((pattern, flags) => new RegExp(pattern as string, flags as string), RegExp),
    Symbol: createSymbol(),
  };
  standInFor(Object, constructors.Object);
  standInFor(RegExp, constructors.RegExp);
  standInFor(Symbol, constructors.Symbol);

  const globals = new Map<string, unknown>([
    ...unchangedNames.filter(name => realm[name] !== undefined).map(name => [name, realm[name]] as const),
    ...Object.entries(constructors),
    ['JSON', createJson()],
    ['undefined', undefined],
    ['NaN', Number.NaN],
    ['Infinity', Number.POSITIVE_INFINITY],
    ['console', createConsole()],
    ['setTimeout', timer(setTimeout)],
    ['setInterval', timer(setInterval)],
    ['clearTimeout', (id?: number) => clearTimeout(id)],
    ['clearInterval', (id?: number) => clearInterval(id)],
  ]);
  share(Object, Function, RegExp, Symbol, ...globals.values(), ...nameless.map(evaluate));
  return globals;
}

/** Undefined where the engine doesn't know it, so that page code can't have it either. */
function evaluate(text: string): unknown {
  try {
    return new Function(`return ${text}`)();
  } catch {
    return undefined;
  }
}

/** A function that `new` and `instanceof` take for the real constructor. */
function asConstructor(create: Call, real: { prototype: object }) {
  function Constructor(...args: unknown[]) {
    return create(...args);
  }
  Constructor.prototype = real.prototype;
  return Constructor;
}

/**
 * Built-ins and libraries read `constructor` of what page code gives them, and call it with its texts. No guard sees
 * that, so the makers of functions no longer hang there, for the whole app. Whoever wants one has the global `Function`.
 */
function replaceMakersOfFunctions() {
  const [refused] = ['function(){}', 'function*(){}', 'async function(){}', 'async function*(){}'].map(kind => {
    const made = evaluate(kind);
    if (!made) return undefined;
    const prototype = Object.getPrototypeOf(made);
    const { constructor: maker } = prototype;
    const refuse = asConstructor(() => {
      throw new TypeError("Functions can't be made of texts by way of a constructor");
    }, maker);
    // Libraries tell the kinds of functions apart by the name, and native ones by their text, which a bound one has too.
    const standIn = Object.defineProperties(refuse.bind(undefined), {
      name: { value: maker.name },
      prototype: { value: maker.prototype },
    });
    standInFor(maker, standIn);
    Object.defineProperty(prototype, 'constructor', { value: standIn });
    share(made);
    return standIn;
  });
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

/** Libraries know their own records by registered symbols, React its elements, so pages have a registry of their own. */
function createSymbol() {
  const prefix = 'page code: ';
  const real = Symbol as unknown as Record<string, unknown>;
  const known = Object.getOwnPropertyNames(Symbol).filter(name => typeof real[name] === 'symbol');
  const PageSymbol = asConstructor(description => Symbol(description as string), Symbol);
  return Object.assign(PageSymbol, Object.fromEntries(known.map(name => [name, real[name]])), {
    for: (key: unknown) => Symbol.for(prefix + String(key)),
    keyFor: (symbol: symbol) => Symbol.keyFor(symbol)?.slice(prefix.length),
  });
}

/** The engine hands callbacks what a record inherits, once they have deleted its own. */
const createJson = () => ({
  parse(text: string, reviver?: unknown) {
    const value = JSON.parse(text);
    return typeof reviver === 'function' ? revive({ '': value }, '', reviver as Callback) : value;
  },
  stringify(value: unknown, replacer?: unknown, space?: string | number) {
    if (typeof replacer !== 'function') return JSON.stringify(value, replacer as string[], space);
    const replace: Callback = function (key, member) {
      return Reflect.apply(replacer, this, [key, guards.value(member)]);
    };
    return JSON.stringify(value, replace, space);
  },
});

/** As the engine does it, except that it leaves alone what is shared: a reviver can put that into the record. */
function revive(holder: Record<string, unknown>, key: string, reviver: Callback): unknown {
  const value = Object.hasOwn(holder, key) ? holder[key] : undefined;
  if (isObject(value) && canChange(value)) {
    const record = value as Record<string, unknown>;
    for (const name of Object.keys(record)) {
      const revived = revive(record, name, reviver);
      if (revived === undefined) delete record[name];
      else record[name] = revived;
    }
  }
  return Reflect.apply(reviver, holder, [key, value]);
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
