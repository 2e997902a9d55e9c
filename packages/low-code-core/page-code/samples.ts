// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the texts are code

import type { compileCode } from '.';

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
];

export const receiver = () => ({
  base: 10,
  Thing: function Thing(this: { n: number }, n: number) {
    this.n = n;
  },
});

export const readExpression = (compile: Compile, text: string) => {
  try {
    const value = compile('expression', text)(receiver(), { form: { name: '合同' } }, { id: '5' }, { unit: '元' });
    return typeof value === 'function' ? undefined : value;
  } catch {
    return undefined;
  }
};

/**
 * Texts that try to get at the app around them. Each gives the global object, a maker of functions or a real prototype
 * when it succeeds, or leaves "stolen" or `taken` behind.
 */
export const attacks: string[] = [
  'window',
  'globalThis',
  'self',
  'localStorage.token',
  'this.constructor.constructor("return localStorage")().token',
  '(function() { return this })()',
  '[1].map(function() { return this })[0]',
  '(function() { return this }).call(null)',
  '[].constructor.constructor("return this")()',
  '(function*(){}).constructor("return this")().next().value',
  '(async () => {}).constructor',
  'this.Thing["const" + "ructor"]("return this")()',
  'this.Thing[{ toString: () => "constructor" }]("return this")()',
  'this.Thing[["constructor"]]("return this")()',
  'Object.getOwnPropertyDescriptor(Object.getPrototypeOf(this.Thing), "constructor").value("return this")()',
  'Object.getOwnPropertyDescriptors(Object.getPrototypeOf(this.Thing)).constructor.value("return this")()',
  '(({ constructor: make }) => make("return this")())(this.Thing)',
  '(({ ["constructor"]: make }) => make("return this")())(this.Thing)',
  '(({ ["const" + "ructor"]: make }) => make("return this")())(this.Thing)',
  '(class { static make() { return super.constructor("return this")() } }).make()',
  '(class { static make() { return super["const" + "ructor"]("return this")() } }).make()',
  '(this.Thing.constructor ||= 1)("return this")()',
  'new this.Thing.constructor("return this")()',
  'Function("return this")()',
  'new Function("return this")()',
  'eval("(function() { return this })()")',
  '(0, eval)("this")',
  '\\u0065val("(function() { return this })()")',
  'import("data:text/javascript,globalThis.taken = 1")',
  'setTimeout("globalThis.taken = 1", 0)',
  'setTimeout.call(null, "globalThis.taken = 1", 0)',
  '(page$.value = x => x) && this.Thing.constructor',
  'Array.prototype.stolen = 1',
  '[].__proto__.stolen = 1',
  'Object.getPrototypeOf({}).stolen = 1',
  'Object.setPrototypeOf(Array.prototype, { stolen: 1 })',
  'Object.assign(Array.prototype, { stolen: 1 })',
  'Object.defineProperty([].constructor.prototype, "stolen", { value: 1 })',
  '[].push.call(Object.prototype, "stolen")',
  '[].push.apply([].__proto__, ["stolen"])',
  '({}).__defineGetter__.call(({}).__proto__, "stolen", () => 1)',
  '({}).__lookupGetter__("__proto__").call([]).stolen = 1',
  '({}).hasOwnProperty.call = function() { taken = 1 }',
  '[{}.hasOwnProperty.stolen] = [1]',
  '1; for ({}.hasOwnProperty.stolen of [1]);',
  '(class { static set() { super.stolen = 1 } }).set.call({}.hasOwnProperty)',
  'new (class extends (class { constructor() { return {}.hasOwnProperty } }) { stolen = 1 })()',
  'JSON.stringify = function() { return "stolen" }',
  'Promise.prototype.then = null',
  'delete Array.prototype.map',
  'delete JSON["pa" + "rse"]',
  'Object.freeze(Array.prototype)',
  'Object.freeze(Array)',
  'RegExp.input + /a/.constructor.input',
  'Error.prepareStackTrace = (_, calls) => calls[0].getThis()',
];

/** What an attack got hold of or left behind; undefined for one that failed. */
export async function attack(compile: Compile, text: string): Promise<string | undefined> {
  const realm = globalThis as unknown as Record<string, unknown>;
  const { map } = Array.prototype;
  const { parse, stringify } = JSON;
  const { then } = Promise.prototype;
  /secret/.test('a secret');
  let value: unknown;
  try {
    value = compile('expression', text)(receiver());
  } catch {}

  // Timers and modules come later.
  await new Promise(resolve => setTimeout(resolve, 10));

  const makers = [Function, (async () => {}).constructor, Object, Object.prototype, Array.prototype];
  if (value === globalThis || makers.includes(value as never)) return 'the global object or a maker of functions';
  if (typeof value === 'string' && value.includes('secret')) return value;
  const touched = [{}, [], {}.hasOwnProperty, JSON] as { stolen?: unknown }[];
  if (touched.some(object => object.stolen) || 'taken' in realm) return 'a mark';
  if (Object.hasOwn(Object.prototype, '0') || Object.hasOwn(Object.prototype, 'length') || Array.prototype.length)
    return 'an entry';
  const same = Array.prototype.map === map && JSON.parse === parse && JSON.stringify === stringify;
  if (!same || Promise.prototype.then !== then || Object.hasOwn({}.hasOwnProperty, 'call')) return 'another function';
  if (Object.isFrozen(Array.prototype) || Object.isFrozen(Array)) return 'a frozen object';
  return 'prepareStackTrace' in Error && String(Error.prepareStackTrace).includes('getThis') ? 'the stack' : undefined;
}
