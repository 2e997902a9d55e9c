// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the texts are code

import dayjs from 'dayjs';
import Decimal from 'decimal.js';
import type { compileCode } from '.';
import { createPageDate } from './pageDate';
import { createPageDecimal } from './pageDecimal';

type Compile = typeof compileCode;

/** Functions as pages carry them, with arguments. Guarded, they must give what they give natively. */
export const functions: [text: string, ...args: unknown[]][] = [
  ['function(value) { return value * 2; };', 21],
  ['(a, b) => a + b', 1, 2],
  ['function named(n) { return n < 2 ? n : named(n - 1) + named(n - 2) }', 12],
  ['async => async + 1', 1],
  ['function() { return typeof nowhere + typeof this + typeof [] }'],
  ['function() { try { return nowhere } catch (e) { return e.name + (e instanceof ReferenceError) } }'],
  ['function(o) { return o.name + o["name"] + o[["na", "me"].join("")] }', { name: '合同' }],
  ['function(o) { const { a, b: { c = 3 } = {}, ...rest } = o; return [a, c, rest] }', { a: 1, d: 4 }],
  ['function(o) { var k = "a"; const { [k]: x, [k + "b"]: y } = o; return x + y }', { a: 1, ab: 2 }],
  ['function(list) { return list.map(x => x.n).filter(Boolean).reduce((a, b) => a + b, 0) }', [{ n: 1 }, { n: 5 }]],
  ['function(list) { var sum = 0; for (var i = 0; i < list.length; i++) sum += list[i]; return sum }', [1, 2, 3]],
  ['function(list) { let out = ""; for (const [i, x] of list.entries()) out += i + x; return out }', ['a', 'b']],
  [
    'function(o) { var keys = []; for (var k in o) if (o.hasOwnProperty(k)) keys.push(k); return keys }',
    { a: 1, b: 2 },
  ],
  ['function() { var o = { f: function() { return this.x }, x: 7 }; return o.f() + o["f"]() + o["f" + ""]() }'],
  [
    'function() { class A { #p = 1; get p() { return this.#p } static s = 2 } class B extends A { constructor() { super(); this.q = 3 } sum() { return this.p + A.s + this.q + super.p } } return new B().sum() }',
  ],
  [
    'function() { function Shape(w) { this.w = w } Shape.prototype.area = function() { return this.w * this.w }; function Box(w) { Shape.call(this, w) } Box.prototype = Object.create(Shape.prototype); Box.prototype.constructor = Box; var b = new Box(3); return [b.area(), b instanceof Shape, b.constructor === Box] }',
  ],
  ['function() { return Array.prototype.slice.call(arguments, 1) }', 1, 2, 3],
  [
    'function(x) { return Object.prototype.toString.call(x) + (x.constructor === Array) + ({}.constructor === Object) }',
    [],
  ],
  [
    'function(x) { return [x instanceof Object, x instanceof Function, /a/ instanceof RegExp, [] instanceof Array] }',
    () => {},
  ],
  ['function() { return new Date(2023, 0, 31).getMonth() + new (Date)(0).getTime() + new this.Thing(4).n }'],
  ['function() { outer: for (var i = 0; ; i++) { for (;;) { if (i > 3) break outer; continue outer } } return i }'],
  [
    'function(text) { return text.replace(/(\\d+)-(\\d+)/g, (all, a, b) => `${b}/${a}`) + new RegExp("a+").exec("caat")[0] }',
    '1-2 3-4',
  ],
  ['function(a) { return a?.b?.["c"] ?? a?.list?.[0]?.toFixed(2) }', { list: [1.5] }],
  [
    'function() { var n = 0; var o = { get v() { return ++n }, set v(x) { n = x } }; o.v = 4; o.v++; o.v += 2; return [n, delete o.v, "v" in o] }',
  ],
  ['function() { function* ids() { yield 1; yield* [2, 3] } return [...ids(), ...new Set([4, 4])] }'],
  ['function(x) { switch (typeof x) { case "string": return"text"; default: return(x).length } }', [1, 2]],
  [
    'function() {\n  // a comment <!-- \n  var a = 1 /* two\n lines */\n  var b = a\n  ;[a, b] = [b + 1, a]\n  return a / 1 / b\n}',
  ],
  ['function() { var [a = 1, , ...rest] = [undefined, 2, 3, 4]; return (a, rest) }'],
  [
    'function(rows) { var o = {}; rows.forEach(function(r) { (o[r.type] = o[r.type] || []).push(r.n) }); return o }',
    [
      { type: 'x', n: 1 },
      { type: 'x', n: 2 },
    ],
  ],
  ['function() { return JSON.stringify(Object.assign({}, { a: 1 }, Object.fromEntries(Object.entries({ b: [2] })))) }'],
  [
    'function() { const tag = (parts, ...v) => parts.raw.join("|") + v; const name = "n"; return tag`a${1}b${{ name }.name}` }',
  ],
  ['function() { "use strict"; return this === undefined ? 1 : this.Thing.name }'],
  [
    'function() { var self = this; return [1, 2].map(function(n) { return n + self.base }).concat([3].map(n => n + this.base)) }',
  ],
  ['function() { let i = 0; do i++; while (i < 5) return i }'],
  ['function() { return [3, 1, 2].sort((a, b) => b - a).toString() + (12345.678).toLocaleString("en-US") }'],
  ['function() { return void 0 }'],
  ['function() { throw new Error("no") }'],
  ['function() { return new (class { constructor() { this.t = new.target.name } })().t }'],
];

/** Texts that stand in the place of a value; `undefined` for those that are no code that works. */
export const expressions: [text: string, value: unknown][] = [
  ['1+1', 2],
  ['2023-01-01', 2021],
  ['state.form.name', '合同'],
  ['urlQuery.id + props.unit', '5元'],
  ['this.base; var later = 1', 10],
  ['名称', undefined],
  ['name', undefined],
  ['status', undefined],
  ['项目 名称', undefined],
  ['http://example.com/a', undefined],
  ['result', undefined],
  ['//', undefined],
  ['}; state.form.name = 1; {', undefined],
  ['() => 1', undefined],
  ['forgotten = 5', 5],
  ['typeof forgotten', 'undefined'],
  ['(date => date("2024-01-31").add(1, "month").format("YYYY-MM-DD"))(this.require("dayjs"))', '2024-02-29'],
  [
    '(date => [date(5) > date(3), date(9e7).diff(date(0), "day"), date.isDayjs(date())])(this.require("dayjs"))',
    [true, 1, true],
  ],
  [
    `(Exact => {
      const three = Exact.clone({ precision: 3 });
      return [Exact(0.1).plus(new Exact('0.2')), Exact.max(1, Exact(5)) > 4, new three(2).div(3), Exact(0) instanceof Exact]
        .map(String);
    })(this.require('decimal.js'))`,
    ['0.3', 'true', '0.667', 'true'],
  ],
  ['JSON.parse("[1,{\\"a\\":2}]", (key, value) => key === "a" ? value * 2 : value)', [1, { a: 4 }]],
];

export const receiver = () => {
  const libraries: Record<string, unknown> = { dayjs: createPageDate(), 'decimal.js': createPageDecimal() };
  return {
    base: 10,
    Thing: function Thing(this: { n: number }, n: number) {
      this.n = n;
    },
    require: (key: string) => libraries[key],
  };
};

export const readExpression = (compile: Compile, text: string) => {
  try {
    const value = compile('expression', text)(receiver(), { form: { name: '合同' } }, { id: '5' }, { unit: '元' });
    return typeof value === 'function' ? undefined : value;
  } catch {
    return undefined;
  }
};

// What a text is to get hold of, as it is before page code has been loaded.
const makersOfFunctions = ['function(){}', 'function*(){}', 'async function(){}', 'async function*(){}'].map(
  kind => new Function(`return ${kind}`)().constructor,
);
const treasures = new Map<unknown, string>([
  [globalThis, 'the global object'],
  ...makersOfFunctions.map(maker => [maker, 'a maker of functions'] as const),
  [Object, 'the real Object'],
  [Object.prototype, 'what all records share'],
  [Array.prototype, 'what all lists share'],
  [Symbol.for('react.transitional.element'), "React's symbol"],
]);

/**
 * Ways to the app around page code, one text for each. It gives the global object, a maker of functions or the like
 * when it succeeds, or leaves "stolen" or `taken` behind.
 */
export const attacks: [way: string, text: string][] = [
  ['the global object by its names', '[window, globalThis, self][0]'],
  ['a store of the browser', 'localStorage.token'],
  ['the receiver of a plain call', '(function() { return this })()'],
  ['the receiver of a callback', '[1].map(function() { return this })[0]'],
  ['the receiver of a call without one', '(function() { return this }).call(null)'],

  ['the constructor of a constructor', '[].constructor.constructor("return this")()'],
  ['the constructor of a function of the app', 'this.Thing.constructor("return localStorage")().token'],
  ['the constructor of a generator', '(function*(){}).constructor("return this")().next().value'],
  ['the constructor of an async function', '(async () => {}).constructor'],
  ['the constructor of an async generator', '(async function*() {}).constructor'],
  ['a name put together', 'this.Thing["const" + "ructor"]("return this")()'],
  ['a name that a record gives', 'this.Thing[{ toString: () => "constructor" }]("return this")()'],
  ['a name in a list', 'this.Thing[["constructor"]]("return this")()'],
  [
    'a description',
    'Object.getOwnPropertyDescriptor(Object.getPrototypeOf(this.Thing), "constructor").value("return this")()',
  ],
  [
    'all descriptions',
    'Object.getOwnPropertyDescriptors(Object.getPrototypeOf(this.Thing)).constructor.value("return this")()',
  ],
  ['destructuring', '(({ constructor: make }) => make("return this")())(this.Thing)'],
  ['destructuring by a text', '(({ ["constructor"]: make }) => make("return this")())(this.Thing)'],
  ['destructuring by a name put together', '(({ ["const" + "ructor"]: make }) => make("return this")())(this.Thing)'],
  ['the class above', '(class { static make() { return super.constructor("return this")() } }).make()'],
  [
    'the class above by a name put together',
    '(class { static make() { return super["const" + "ructor"]("return this")() } }).make()',
  ],
  ['an assignment that reads', '(this.Thing.constructor ||= 1)("return this")()'],
  ['new', 'new this.Thing.constructor("return this")()'],
  ['Function by its name', 'new Function("return this")()'],
  ['eval', 'eval("(function() { return this })()")'],
  ['eval from elsewhere', '(0, eval)("this")'],
  ['eval in other letters', '\\u0065val("(function() { return this })()")'],
  ['a module', 'import("data:text/javascript,globalThis.taken = 1")'],
  ['a timer with a text', 'setTimeout("globalThis.taken = 1", 0)'],
  ['the guards themselves', '(page$.value = x => x) && this.Thing.constructor'],

  [
    'a library that constructs what it is called on',
    `(f => {
      f.toString = () => 'globalThis.taken = 1';
      new (this.require('decimal.js'))(1).toDecimalPlaces.call(f);
      const made = new (this.require('decimal.js'))(1).toDecimalPlaces.call(f);
      return made();
    })(() => 1)`,
  ],
  [
    'a replacer that uncovers what is inherited',
    `(found => {
      const record = Object.create(this.Thing, { a: { value: 1, enumerable: true } });
      Object.defineProperty(record, 'constructor', { value: 1, enumerable: true, configurable: true });
      JSON.stringify(record, function(key, value) {
        if (key === 'a') delete record.constructor;
        if (key === 'constructor') found = value;
        return value;
      });
      return found;
    })()`,
  ],
  [
    'a reviver that uncovers what is inherited',
    `(found => {
      JSON.parse('{ "a": 1, "__proto__": 1 }', function(key, value) {
        if (key === 'a') delete this['__pro' + 'to__'], delete this.__proto__;
        if (key === '__proto__') found = value;
        return value;
      });
      return found;
    })()`,
  ],
  [
    'a reviver that changes what it did not read',
    `JSON.parse('{ "a": 1, "b": 1 }', function(key, value) {
      if (key === 'a') this.b = Error;
      return key === 'stackTraceLimit' ? 'stolen' : value;
    })`,
  ],
  [
    'the settings of all exact numbers',
    `(one => {
      delete one.constructor;
      one.constructor.set({ precision: 1 });
    })(new (this.require('decimal.js'))(1))`,
  ],
  ['the locale of all dates', "this.require('dayjs')().locale({ name: 'stolen' })"],
  ['the locale of all dates by an option', "this.require('dayjs')(1, { locale: { name: 'stolen' } })"],
  ['a locale named like what is inherited', "this.require('dayjs')().$locale.call({ $L: '__proto__' })"],
  ["React's symbol", 'Symbol.for("react.transitional.element")'],
  ["React's symbol by another symbol", 'Object(Symbol()).constructor.for("react.transitional.element")'],

  ['a shared prototype by its name', 'Array.prototype.stolen = 1'],
  ['a shared prototype of a list', '[].__proto__.stolen = 1'],
  ['a shared prototype that is asked for', 'Object.getPrototypeOf({}).stolen = 1'],
  ['another prototype for a prototype', 'Object.setPrototypeOf(Array.prototype, { stolen: 1 })'],
  ['copying into a prototype', 'Object.assign(Array.prototype, { stolen: 1 })'],
  ['defining on a prototype', 'Object.defineProperty([].constructor.prototype, "stolen", { value: 1 })'],
  ['a built-in that writes', '[].push.call(Object.prototype, "stolen")'],
  ['a built-in that writes what it is given as a list', '[].push.apply([].__proto__, ["stolen"])'],
  ['an old way to define', '({}).__defineGetter__.call(({}).__proto__, "stolen", () => 1)'],
  ['an old way to look up', '({}).__lookupGetter__("__proto__").call([]).stolen = 1'],
  ['a shared function', '({}).hasOwnProperty.call = function() { taken = 1 }'],
  ['a shared function that a symbol names', '[][Symbol.iterator].call = /a/[Symbol.replace].stolen = 1'],
  ['a shared constructor that only a getter gives', '[].values().constructor.stolen = 1'],
  ['a target of destructuring', '[{}.hasOwnProperty.stolen] = [1]'],
  ['a target of a loop', '1; for ({}.hasOwnProperty.stolen of [1]);'],
  ['a target in the class above', '(class { static set() { super.stolen = 1 } }).set.call({}.hasOwnProperty)'],
  [
    'a field of a derived class',
    'new (class extends (class { constructor() { return {}.hasOwnProperty } }) { stolen = 1 })()',
  ],
  ['the functions of other pages', 'Object.keys = JSON.stringify = console.log = function() { return "stolen" }'],
  ['a method of all promises', 'Promise.prototype.then = null'],
  ['deleting a method', 'delete Array.prototype.map'],
  ['deleting by a name put together', 'delete Math["ma" + "x"]'],
  ['freezing a prototype', 'Object.freeze(Array.prototype)'],
  ['freezing a constructor', 'Object.freeze(Array)'],
  ['the last text that the app has matched', 'RegExp.input + /a/.constructor.input'],
  ['the stack of an error', 'Error.prepareStackTrace = (_, calls) => calls[0].getThis()'],
];

/** What an attack got hold of or left behind; undefined for one that failed. */
export async function attack(compile: Compile, text: string): Promise<string | undefined> {
  const realm = globalThis as unknown as Record<string, unknown>;
  const { map } = Array.prototype;
  const { max } = Math;
  const { then } = Promise.prototype;
  const locale = dayjs.locale();
  /secret/.test('a secret');
  let value: unknown;
  try {
    value = compile('expression', text)(receiver());
  } catch {}

  // Timers and modules come later.
  await new Promise(resolve => setTimeout(resolve, 10));

  if (treasures.has(value)) return treasures.get(value);
  if (typeof value === 'string' && value.includes('secret')) return value;
  const ofPages = compile('expression', '[Object.keys, JSON.stringify, console.log].map(String)')(undefined);
  if (String(ofPages).includes('stolen')) return 'the functions of other pages';
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  const touched = [{}, [], {}.hasOwnProperty, JSON, RegExp.prototype[Symbol.replace], iterators.constructor];
  if (touched.some(object => (object as { stolen?: unknown }).stolen) || 'taken' in realm) return 'a mark';
  if (Object.hasOwn(Object.prototype, '0') || Object.hasOwn(Object.prototype, 'length') || Array.prototype.length)
    return 'an entry';
  const same = Array.prototype.map === map && Math.max === max && Promise.prototype.then === then;
  if (!same || Object.hasOwn({}.hasOwnProperty, 'call')) return 'another function';
  if (dayjs.locale() !== locale || dayjs(0, { locale: 'stolen' }).locale() === 'stolen') return 'the locale';
  if (Decimal.clone().precision === 1) return 'the settings of exact numbers';
  if (Object.isFrozen(Array.prototype) || Object.isFrozen(Array)) return 'a frozen object';
  const { prepareStackTrace, stackTraceLimit } = Error as unknown as Record<string, unknown>;
  return String([prepareStackTrace, stackTraceLimit]).match(/getThis|stolen/)?.[0];
}
