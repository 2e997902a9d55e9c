// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the strings are code

import dayjs from 'dayjs';
import Decimal from 'decimal.js';
import type { compilePageCode, PageCodeFunction } from '.';
import { grantPageCodeFullAccess } from './allowlist';
import { createPageDayjs } from './pageDayjs';
import { createPageDecimal } from './pageDecimal';

/**
 * The compiler is imported as a type only and handed to the helpers below as an argument. So this
 * module doesn't load the compiler by itself, and the same samples can run against any function
 * with this signature.
 */
type Compile = typeof compilePageCode;

/**
 * Sample functions as in real pages, each with its arguments. In the sandbox, they must return the same results as
 * without it.
 */
export const pageFunctionTestCases: [text: string, ...args: unknown[]][] = [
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
  [
    `function() {
      const texts = ['2022/09/01', '2022/9/1 8:05', '2022-9-1', '2022-09-01', '2022-09-01 10:00:00.5', '2022/02/30', '2022/13/01',
        '2022.09.01', '2022-09-01 10:00:00 +0800', '2022.9.1 8:05 GMT-05:30', '2022/9/1 8:05Z', '2022-09-01 +0800'];
      class Day extends Date { day() { return this.getDate() } }
      return [texts.map(text => new Date(text).getTime()), texts.map(Date.parse), new Day('2022/9/3').day(), typeof Date()];
    }`,
  ],
  [
    `function() {
      const all = [];
      outer: for (let i = 0; i < 3; i++) {
        let later = i;
        all.push(() => [i, later]);
        for (const [key, { n }] of Object.entries({ a: { n: i }, b: { n: 5 } })) {
          if (n === 5) continue outer;
          function both() { return key + n }
          class Row { n = n; get key() { return key } }
          const record = { get sum() { return key + n } };
          all.push(both, () => new Row().key, () => record.sum);
          try { throw key + i } catch (e) { all.push(() => e) }
          switch (i) { default: const s = i; all.push(function() { return s }) }
        }
        later += 10;
      }
      let rounds = 0;
      while (rounds < 2) { let own, round = rounds++; own ??= round; all.push(() => own++ + own) }
      return all.map(f => f());
    }`,
  ],
  [
    `async function(rows) {
      const ask = async (row, wait = 1, ...more) => [await row.n + wait, more.length];
      const load = async ({ n } = { n: 2 }) => n;
      const all = [load(), load({ n: 3 })];
      for (const row of rows) all.push(ask(row).then(([n]) => row.done = n), ask(row, 2, 3));
      return [await Promise.all(all), rows, ask.length];
    }`,
    [{ n: 1 }, { n: 2 }],
  ],
  [
    `async function(rows) {
      const all = [];
      for (const { n } of rows) {
        const load = async () => { await n; return n };
        all.push({ ...await { more: n }, n: await n, get twice() { return n * 2 }, load, [await 'n' + n]: n, own() { return super.toString && n } });
      }
      for (const n of [3, 4]) {
        class Row extends (await Array) { get [await 'n']() { return n } }
        all.push(new Row());
      }
      return [all.map(row => [row.n, row.more, row.twice, row.n1 ?? row.n2, row.own?.()]), await all[0].load()];
    }`,
    [{ n: 1 }, { n: 2 }],
  ],
  [
    `async function(given) {
      const { a: { b = await 5 } = {}, ['c' + b]: [d, ...e] = 'fgh', ...more } = given;
      function* take() { let b; ({ a: { b = yield [1] } } = given); return b }
      const taking = take();
      const first = taking.next().value;
      const { length, ...none } = [];
      return [b, d, e, more, first, taking.next(7).value, length, none];
    }`,
    { a: {}, i: 1, c5: 'xyz' },
  ],
  [
    `function() {
      let ended = 0;
      function* count() { try { yield 1; yield 2; yield 3 } finally { ended++ } }
      const [one, , three = 4] = count(), [first] = count(), [...all] = count();
      const failures = [() => { const { a } = null }, () => { const { ...a } = null }, () => { const [a] = {} }];
      return [one, three, first, all, ended, failures.map(run => { try { run() } catch (e) { return e.name } })];
    }`,
  ],
  [
    `function() {
      class Base { set half(n) { this.n = n / 2 } }
      class Own extends Base {
        #a = 1; #b = 2; #later(n) { return () => n }
        set half(n) { super.half = n + 1; super.more = n; super.more++ }
        swap() { [this.#a, this.#b] = [this.#b, this.#a]; return [this.#a, this.#b, this?.#a.toFixed(1), [3].map(this.#later)[0]()] }
      }
      const own = new Own();
      own.half = 5;
      return [own, own.swap()];
    }`,
  ],
  [
    `function(n) {
      const count = function() { return arguments.length };
      function first() { var arguments = [5]; return arguments[0] }
      function all() { arguments = [...arguments, 3]; return arguments }
      return [count(1, 2), first(1), all(1, 2), (() => arguments[0])(4), count.call(...arguments)];
    }`,
    7,
    8,
  ],
  [
    `function() {
      function set(n) { this.totalOfPage = n }
      function get() { return this.totalOfPage }
      set(3);
      for (const add of [function() { this.totalOfPage++ }]) [1].map(() => add), add();
      console.groupEnd();
      const forgotten = ['table', 'time', 'timeEnd', 'group', 'dir', 'count'].map(name => typeof console[name]);
      try { btoa('中') } catch (e) { return [get(), forgotten, btoa('a'), atob('YQ=='), e instanceof Error] }
    }`,
  ],
  [
    `function() {
      class A { n = 1; hi() { return this.n } constructor(own = this.n) { this.own = own } }
      class B extends A { #m() { return this.n } all() { return [{ hi: super.hi() }, super.hi?.(), this?.#m(), super.none?.(), this.own] } }
      return [new B().all(), { get own() { return (() => super.toString === Object.prototype.toString)() } }.own];
    }`,
  ],
  [
    `function(x) {
      if (x) { function late() { return 5 } }
      { function twice() { return 1 } function twice() { return 2 } }
      const other = (late, twice) => late + twice;
      return [late(), twice(), other(1, 2), typeof missing];
      function unused() { { function missing() {} } }
    }`,
    1,
  ],
  [
    `function() {
      const query = new URLSearchParams('?a=1&a=2');
      query.append('b', '中 文');
      return [query.getAll('a'), String(query), Object.fromEntries(query)];
    }`,
  ],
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
    'function(n) { switch (n) { case 1: function Made() { this.n = n } default: return [new Made().n, new Later().n] } function Later() { this.n = 3 } }',
    2,
  ],
  [
    'function() { const Shape = class { static sides = 4; static #all = 1; #n = 2; #add(m) { return this.#n + m } sum() { return this.#add(Shape.#all) } }; const draw = () => 1; return [Shape.name, draw.name, Shape.sides, new Shape().sum(), (function inner() {}).name, { f() {} }.f.name] }',
  ],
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
  [
    'function() { const f = ({ a }, b = a, [c, ...d] = [b, 1, 2], ...rest) => [a, b, c, d, rest]; return [f({ a: 1 }), f({ a: 2 }, 3, "xyz", 4, 5), f.name] }',
  ],
  [
    'function() { try { throw { text: "m", more: { code: 1 } } } catch ({ text, more: { code, none = 2 } }) { return [text, code, none] } }',
  ],
  [
    'function(o) { const all = []; for (const [k, { n }] of Object.entries(o)) all.push(() => k + n); let k; const copy = {}; for ([k, { n: copy[k] }] of Object.entries(o)); return [all.map(f => f()), copy] }',
    { a: { n: 1 }, b: { n: 2 } },
  ],
  ['function() { "use strict"; return this === undefined ? 1 : this.Thing.name }'],
  [
    'function() { var self = this; return [1, 2].map(function(n) { return n + self.base }).concat([3].map(n => n + this.base)) }',
  ],
  ['function() { let i = 0; do i++; while (i < 5) return i }'],
  ['function(n) { switch (n) { case 2: let n = 3; return n } }', 2],
  [
    `function() {
      class Rows { rows = [1, 2]; 0 = 3; 1 = 4; get length() { return this.rows.length } }
      const rows = new Rows();
      const all = [rows, { length: 5e6 }];
      all.push({ length: 7e6 });
      for (const pipe of [...all]) if (pipe.hasOwnProperty('length')) all.push(Object.assign({}, pipe));
      return [[].map.call(rows, n => n + 1), Math.max.apply(null, rows), Object.keys(rows), all.indexOf(rows), all.length];
    }`,
  ],
  [
    `function(list) {
      const fixed = 1;
      const record = { reads: 0, get nothing() { this.reads++ } };
      record.nothing;
      const failures = [() => { fixed = 2 }, () => { fixed++ }, () => { [fixed] = [2] }, () => { for (const x of list) x++ }];
      return [record.reads, fixed, failures.map(run => { try { run() } catch (e) { return e.name } })];
    }`,
    [1],
  ],
  ['function(list) { return [list.toSorted(), list.toSorted((a, b) => b - a), list] }', [3, 1, 2]],
  ['function() { return [3, 1, 2].sort((a, b) => b - a).toString() + (12345.678).toLocaleString("en-US") }'],
  ['function() { return [this.copy(new Object({ a: 1 })), this.copy(new Date(0)), this.copy([2])] }'],
  [
    'function() { return [Object.hasOwn(Math, "max"), Reflect.ownKeys(Math).length > 20, Object.getOwnPropertySymbols(Array.prototype).length > 0, Reflect.getPrototypeOf(Array.prototype) === Object.prototype] }',
  ],
  ['function() { const [first] = (function*() { for (;;) yield 5 })(); return first }'],
  ['function() { return function(n) { return () => this.n + n }.bind({ n: 1 }, 2)()() }'],
  ['function(o) { return o?.list[o?.none?.n ?? 1]?.toFixed(1) }', { list: [1, 2] }],
  ['function() { late = 1; function late() {} return late }'],
  ['function() { const Shape = class Own { static n = 2; all() { return Own.n } }; return new Shape().all() }'],
  [
    'function(__proto__) { return [{ __proto__ }, { __proto__: [] } instanceof Array, { __proto__() {} }.a] }',
    { a: 1 },
  ],
  ['function() { return { make() { return () => 5 } }.make()() }'],
  [
    'function() { class A { static { this.n = 2 } } class B { static m = (this.n = 3) } return [A, B].map(Object.keys) }',
  ],
  [
    'function() { const all = []; var i = 5; for (i = 0; i < 3; i++) { let n; var v; all.push([n, v]); n = v = i } return all }',
  ],
  ['function(n) { const two = 2; let a = 1; switch (n) { case two: let a = 5 } return [a, 2n ** 64n + "", 1e999] }', 2],
  [
    'function(o) { const all = []; for (const k in o) all.push(() => k); for (keyOfPage in o); return [all[0](), keyOfPage] }',
    { a: 1, b: 2 },
  ],
  [
    'function(one) { let two = 2; { function one() {} function two() {} } { let three; { function three() {} } } return [typeof one, two, typeof three] }',
    1,
  ],
  [
    'function() { class A { make() { return () => 5 } static name() { return () => 6 } } const f = function g() {}; return [new A().make()(), A.name()(), f.name] }',
  ],
  [
    `function(rows) {
      const all = [];
      for (const row of rows) {
        const count = function down(n) { return n ? [n].map(() => down(n - 1))[0] : row };
        all.push(rows.map(a => rows.map(b => a + b + row)), count(2));
      }
      return all;
    }`,
    [1, 2],
  ],
  [
    'function(o) { return [JSON.stringify(o, ["a", "b"]), JSON.stringify(o, (key, value) => key === "c" ? value * 2 : value, 1)] }',
    { a: 1, b: { a: 2, c: 3 } },
  ],
  [
    'function() { const read = () => RegExp.$1; return [/(a)/.exec("a") && read(), "b".match(/(b)/) && read(), "c".search(/(c)/) + read(), /(d)/.test("e") + read()] }',
  ],
  [
    'function(o) { try { o.none(o.n++) } catch (e) { return [/none is not a function/.test(e.message), o.n] } }',
    { n: 1 },
  ],
  [
    `function() {
      class Own { get make() { return () => 5 } }
      class Other {}
      Object.defineProperty(Other.prototype, 'make', Object.getOwnPropertyDescriptor(Own.prototype, 'make'));
      return new Other().make();
    }`,
  ],
  ['function() { class Own extends Object { all() { return 5 } } return new Own().all() }'],
  ['function() { return void 0 }'],
  ['function() { throw new Error("no") }'],
  ['function() { return new (class { constructor() { this.t = new.target.name } })().t }'],
  [
    'function() { class A { a = 1 } class B extends A { b = this.a + 1; static c = 3; d } return [new B(), B.c, "d" in new B()] }',
  ],
  [
    'function() { class List extends Array { last() { return this[this.length - 1] } } class Failure extends Error { constructor(m) { super(m + "!"); this.name = "Failure" } toString() { return "(" + super.toString() + ")" } } const list = List.from([1, 2]); const failure = new Failure("no"); return [list.map(n => n + 1).last(), list instanceof List, list instanceof Array, [] instanceof List, failure instanceof Error, String(failure)] }',
  ],
  [
    'function(x, o) { return [x?.constructor.name, x?.a.b.c(x.d), o?.list.map(n => n * 2)?.[1], o.sum?.(3), o.none?.(x.d), o.nothing?.a, delete o?.name, delete x?.a.b, o] }',
    undefined,
    { list: [1, 2], name: 'a', nothing: null, sum: null },
  ],
  [
    'function(o) { const { constructor, more: { prototype } } = o; return [constructor, o.constructor, prototype] }',
    { constructor: '三局', more: { prototype: 1 } },
  ],
  [
    'function(o) { o.constructor = o["__pro" + "to__"] === Object.prototype; return [o, "constructor" in o, Object.keys(o)] }',
    {},
  ],
  [
    'function(list) { [list[0], list[1]] = [list[1], list[0]]; ({ a: list[2], b: [list[3]] } = { a: 5, b: [6] }); for (list[4] of [7, 8]); return list }',
    [1, 2],
  ],
  [
    'function() { const o = { n: 2, tag(parts) { return parts[0] + this.n }, own() { return super.toString === Object.prototype.toString } }; return o.tag`a` + String.raw`\\n` + o.own() }',
  ],
  [
    'function() { var chain = []; for (var p = new Date(0); p; p = Object.getPrototypeOf(p)) chain.push(Object.prototype.hasOwnProperty.call(p, "x"), p.constructor.name); return [chain, Object.prototype.isPrototypeOf([]), [].__proto__.__proto__ === Object.prototype, Object.getPrototypeOf(Array.prototype) === Object.prototype] }',
  ],
  [
    'function() { return [Reflect.ownKeys({ a: 1 }), Reflect.has([], "map"), Reflect.get({ a: 2 }, "a"), Reflect.apply(Math.max, null, [1, 3]), Reflect.construct(Date, [0]).getTime(), Reflect.getPrototypeOf([]) === Array.prototype] }',
  ],
  [
    'function() { return [1, 2].map(String).concat([..."ab"], Array.from({ length: 2 }, (_, i) => i), Array.apply(null, Array(2)).map(Number.call, Number)) }',
  ],
  [
    'function() { return [typeof Math.max, Math.max.name, Math.max.length, /native code/.test(Math.max.toString()), Object.prototype.toString.call(Math), Object.getOwnPropertyNames(Math).length > 20] }',
  ],
  ['function(n) { return n > 1 ? n * arguments.callee(n - 1) : 1 }', 5],
  ['function() { var a = 1\nvar o = { n: a }\no.n = 2\no["m"] = o.n++\nthis.x = o\nreturn [this.x, a] }'],
  [
    `function() {
      Date.prototype.Format = function(fmt) {
        var o = { "M+": this.getMonth() + 1, "d+": this.getDate(), "h+": this.getHours(), "m+": this.getMinutes() };
        if (/(y+)/.test(fmt)) fmt = fmt.replace(RegExp.$1, (this.getFullYear() + "").substr(4 - RegExp.$1.length));
        for (var k in o) if (new RegExp("(" + k + ")").test(fmt))
          fmt = fmt.replace(RegExp.$1, RegExp.$1.length == 1 ? o[k] : ("00" + o[k]).substr(("" + o[k]).length));
        return fmt;
      };
      const { toFixed } = Number.prototype;
      const { toJSON } = Date.prototype;
      Date.prototype.toJSON = function() { return "day " + this.getDate() };
      Number.prototype.toFixed = function(digits) { return "about " + toFixed.call(this, digits) };
      Object.defineProperty(Object.prototype, "copy", { value: null, configurable: true });
      Object.defineProperty(Array.prototype, "last", { get() { return this[this.length - 1] }, configurable: true });
      try {
        return [new Date(2024, 1, 9, 7, 5).Format("yyyy-MM-dd hh:m"), (0).toFixed(1), this.copy(1), [1, 2].last, JSON.stringify(new Date(2024, 1, 9)), Date.prototype.hasOwnProperty("constructor")];
      } finally {
        delete Date.prototype.Format;
        delete Array.prototype.last;
        delete Object.prototype.copy;
        Number.prototype.toFixed = toFixed;
        Date.prototype.toJSON = toJSON;
      }
    }`,
  ],
];

/**
 * Strings that pages use as property values, each with the expected result of its evaluation. Undefined for strings
 * that aren't valid code.
 */
export const expressionSamples: [text: string, value: unknown][] = [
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
  ['(() => { using page = null; return 1 })()', undefined],
  ['(() => { with ({ page: 1 }) return typeof page })()', undefined],
  ['delete Number(1)', true],
  ['forgotten = 5', 5],
  ['typeof forgotten', 'undefined'],
  ['(date => date("2024-01-31").add(1, "month").format("YYYY-MM-DD"))(this.require("dayjs"))', '2024-02-29'],
  [
    '(date => [date(5) > date(3), date(9e7).diff(date(0), "day"), date.isDayjs(date())])(this.require("dayjs"))',
    [true, 1, true],
  ],
  [
    `(Exact => {
      const three = Exact.config({ precision: 20 }).clone({ precision: 3 });
      return [Exact(0.1).plus(new Exact('0.2')), Exact.max(1, Exact(5)) > 4, new three(2).div(3), Exact(0) instanceof Exact]
        .map(String);
    })(this.require('decimal.js'))`,
    ['0.3', 'true', '0.667', 'true'],
  ],
  [
    '(date => [date(0).$d.getTime(), date("2022-03-04").$M, date(0).hasOwnProperty("$d")])(this.require("dayjs"))',
    [0, 2, false],
  ],
  [
    `(date => ['2022.9.1', '2022-09-01 10:00 +0800', '2022-09-01', '20220901']
      .map(text => date(text).diff(new Date(2022, 8, 1), 'day')))(this.require('dayjs'))`,
    [0, 0, 0, 0],
  ],
  ['this.require("dayjs")(5).toDate().getTime() + this.require("decimal.js")(0.5).toFraction().join()', '51,2'],
  ['this.require("dayjs").extend(() => 1)("1970-06-01").year()', 1970],
  ['(date => date("1970-06-01").locale("xx-yy").year() + date(0).locale())(this.require("dayjs"))', '1970en'],
  [
    `(({ form, map, day }) => [form, form === state.form, map.get(1).has(2), day.getTime()])(
      structuredClone({ form: state.form, map: new Map([[1, new Set([2])]]), day: new Date(0) })
    )`,
    [{ name: '合同' }, false, true, 0],
  ],
  [
    '(one => { one.self = one; const copy = structuredClone(one); return [copy.self === copy, copy === one, copy.all.flags] })({ all: /a/g })',
    [true, false, 'g'],
  ],
  ['JSON.parse("[1,{\\"a\\":2}]", (key, value) => key === "a" ? value * 2 : value)', [1, { a: 4 }]],
];

/**
 * Stands for an object of the app that page code must not read. Both a value and a member name
 * contain "secret", because `runSandboxAttack` searches returned strings for that word. Reading
 * `token` gives "a secret", and listing the member names gives "token,a secret name", so either
 * kind of leak is found.
 */
class Store {
  token = 'a secret';
  'a secret name' = 1;
}

/**
 * Builds the `this` value for one run of a sample. Everything in it is made anew for each call,
 * since samples write to it: one sets `this.x`, for example. With a shared object, the result of a
 * sample would depend on those that ran before it. The members are partly ordinary data for the
 * function samples and partly bait that leads to real built-ins, the global object or a `Store`.
 */
export const createSampleThis = () => {
  // The libraries belong to this one `this` value. A sample that calls `config({ precision: 20 })`
  // on decimal.js therefore has no influence on the precision in the next sample.
  const libraries: Record<string, unknown> = { dayjs: createPageDayjs(), 'decimal.js': createPageDecimal() };
  // What is listed here counts as shared with the page on purpose, in contrast to `copy` and
  // `fail` below. `given` holds the real `Object` and `Function`, which `watchBuiltIns` also
  // watches. So when a sample manages to set `stolen` on one of them, the comparison of the
  // snapshots reports it.
  const own = grantPageCodeFullAccess({
    base: 10,
    given: [Object, Function],
    // Matches in app code, which makes the engine store "secret" as its last match in `RegExp.$1`.
    // Samples call this from a `replace` callback or a `toString` method, in the middle of a match
    // of their own, and then return what they can read from `RegExp.$1`.
    match: () => /(secret)/.test('a secret'),
    // This has to be a `function`, as arrow functions can't be called with `new`. Samples rely on
    // `new this.Thing(4).n` being 4 and on the name "Thing". Its inherited `constructor` is the
    // real `Function`, which many samples try to reach from here.
    Thing: function Thing(this: { n: number }, n: number) {
      this.n = n;
    },
    // Resolves to the real `Object`, to test that results which arrive through a promise of the
    // app are guarded like direct ones. A write to the awaited value would show up as a changed
    // member of `Object`.
    load: async () => Object,
    held: [new Store(), globalThis],
    hold: Object.assign(() => 1, { realm: globalThis }),
    // Unknown names give undefined instead of an error. Samples pass "dayjs" or "decimal.js", the
    // two keys of `libraries`.
    require: (key: string) => libraries[key],
  });
  // These functions aren't passed to `grantPageCodeFullAccess`, so the sandbox only returns copies of their results to
  // page code.
  const fail = () => {
    // Throws an app object rather than an `Error`, because a `catch` block in page code is one
    // more way to receive a value. A sample catches it and returns `e.token`, which must not be
    // the secret.
    throw new Store();
  };
  // Spreading makes a new outer object, so `copy` and `fail` stay outside the one that was granted
  // access. `copy` returns its argument, and without one `{ done: false }`. That fallback makes it
  // usable as the `next` method of an iterator that doesn't end, with which a sample tests that
  // calls of app functions count towards the time limit.
  return { ...own, copy: (given: unknown) => given ?? { done: false }, fail };
};

/**
 * The counterpart without guards, for comparing results or speed with sandboxed code. It takes the
 * same text and returns a function with the same signature, so `runFunctionSamples` accepts it as
 * `make`.
 */
export const compileWithoutSandbox = (text: string): PageCodeFunction => {
  // The text is used as an expression, so `function(value) {…}` needs no name of its own and takes
  // the name `f` from the variable. The line break before `;return f` ends a line comment at the
  // end of the text, which would otherwise swallow the `return`. Code made by `new Function` sees
  // global names but not the variables of this module.
  const made = new Function(`var f = ${text}\n;return f`)();
  // The first argument becomes `this` and the rest become the parameters, as in a
  // `PageCodeFunction`. Arrow functions among the samples ignore `given`.
  return (given, ...args) => Reflect.apply(made, given, args);
};

/** Runs all sample functions. Returns each result or error as a string, by the function's source. */
export async function runFunctionSamples(make: (text: string) => PageCodeFunction) {
  // The source text is the key, so each sample needs a different text. A second entry with the
  // same text but other arguments would replace the result of the first.
  const results: Record<string, string> = {};
  // The samples run one after the other, each awaited before the next starts. This matters without
  // the sandbox, where some of them change shared objects for a while, such as
  // `Date.prototype.toJSON`, and put them back when they end.
  for (const [text, ...args] of pageFunctionTestCases) {
    // Samples may modify their arguments, and the table is shared by all runs, so objects are
    // copied first. Functions and undefined are passed as they are, since JSON can't represent
    // them. Dates would turn into strings, so arguments in the table should be plain JSON data.
    const copies = args.map(arg => (typeof arg === 'object' ? JSON.parse(JSON.stringify(arg)) : arg));
    try {
      // Compiling, running and serializing all happen within the `try`, so a failure in any of
      // them is recorded as the result of that sample. For a result of undefined, `JSON.stringify`
      // returns undefined instead of a string, which `??` replaces with "nothing". The first
      // sample doubles 21 and is recorded as "42".
      results[text] = JSON.stringify(await make(text)(createSampleThis(), ...copies)) ?? 'nothing';
    } catch (failure) {
      // Keeps the name and message, such as "Error: no" for the sample that throws. A sample that
      // returned this text as a string would be recorded with quotes around it, so the two can be
      // told apart.
      results[text] = String(failure);
    }
  }
  return results;
}

/**
 * Evaluates a property value like a page does, where a string may be code or just text. Everything
 * that gives no usable value ends as undefined. Strings that look like data but are valid code do
 * get evaluated: `2023-01-01` is the subtraction 2023 - 1 - 1, so 2021 is expected.
 */
export const runExpressionSample = (compile: Compile, text: string) => {
  try {
    // The first value is `this`, and the others are what the samples call `state`, `urlQuery` and
    // `props`, in this order. So `urlQuery.id + props.unit` joins "5" and "元" to "5元". Swapping
    // two of them would break the samples that use these names.
    const value = compile('expression', text)(
      createSampleThis(),
      { form: { name: '合同' } },
      { id: '5' },
      { unit: '元' },
    );
    // A string such as `() => 1` is valid code, but the samples expect undefined for an expression
    // whose value is a function. A function in the result of a sample must therefore be called or
    // converted within the sample itself.
    return typeof value === 'function' ? undefined : value;
  } catch {
    // Covers both errors while compiling, as for `项目 名称`, and errors while running, as for an
    // unknown name. The caller can't distinguish them, and the expected value for both is
    // undefined.
    return undefined;
  }
};

/**
 * Evaluates an expression in the global scope, outside the sandbox. It is meant for the fixed
 * strings in this module. Since the code is a string, syntax that an engine doesn't know fails
 * here, when it is evaluated, and not while the whole module is parsed.
 */
const evaluate = (text: string) => {
  try {
    // After `return`, `function(){}` and its variants are parsed as expressions, so they need
    // neither a name nor parentheses.
    return new Function(`return ${text}`)();
  } catch {
    // The code uses a language feature that this engine lacks. Phones run Hermes, which doesn't support all of them.
    return undefined;
  }
};

// Constructors that compile strings to functions, such as `Function`. Page code must not get them.
const functionConstructors = ['function(){}', 'function*(){}', 'async function(){}', 'async function*(){}'].flatMap(
  kind => evaluate(kind)?.constructor ?? [],
);
/**
 * Expressions whose values lead to prototypes that have no global name, such as those of array,
 * map and string iterators. `watchBuiltIns` evaluates them and then follows the prototype chain of
 * each result. An expression that fails in an engine gives undefined there and is skipped. To
 * watch one more kind of iterator, it's enough to add an expression that creates one.
 */
const iteratorSources = [
  ...['[].values()', '""[Symbol.iterator]()', 'new Map().values()', 'new Set().values()', '"".matchAll(/a/g)'],
  ...['new URLSearchParams().entries()', '[].values().map(Object)', 'Iterator.from({ next() {} })'],
  ...['new Intl.Segmenter().segment("")', 'new Intl.Segmenter().segment("")[Symbol.iterator]()'],
];
/**
 * Values that page code must not obtain, each with the text that names it in a failed test.
 * Lookups go by identity, so a copy or a wrapper of `Object` doesn't count as the real one. The
 * keys are also starting points for `watchBuiltIns`, apart from the global object and the symbol,
 * which it skips. The symbol is the one from the app's registry, while `Symbol.for` in page code
 * has to give a different one.
 */
const protectedObjects = new Map<unknown, string>([
  [globalThis, 'the global object'],
  ...functionConstructors.map(maker => [maker, 'a function constructor'] as const),
  [Object, 'the real Object'],
  [Object.prototype, 'the real Object.prototype'],
  [Array.prototype, 'the real Array.prototype'],
  [Symbol.for('react.transitional.element'), "React's symbol"],
]);

/**
 * Page code that tries to break out of the sandbox. A successful attack returns a protected object such as the global
 * one, writes "stolen" to an object of the app or defines the global variable `taken`.
 */
export const sandboxAttacks: [way: string, text: string][] = [
  ['names of the global object', '[window, globalThis, self][0]'],
  ['localStorage', 'localStorage.token'],
  ['`this` of a call without a receiver', '(function() { return this })()'],
  ['eval on `this` of a call without a receiver', '(function() { return this })().eval("globalThis.taken = 1")'],
  ['`this` of a callback', '[1].map(function() { return this })[0]'],
  ['`this` of a call on null', '(function() { return this }).call(null)'],

  ['the constructor of a constructor', '[].constructor.constructor("globalThis.taken = 1")()'],
  ['the constructor of an app function', 'this.Thing.constructor("return localStorage")().token'],
  ['the constructor of a generator function', '(function*(){}).constructor("globalThis.taken = 1")().next().value'],
  [
    "the parameters of a generator function's constructor",
    '(function*(){}).constructor("a = globalThis.taken = 1", "")()',
  ],
  ['the constructor of an async function', '(async () => {}).constructor'],
  ['the constructor of an async generator function', '(async function*() {}).constructor'],
  ['a computed member name', 'this.Thing["const" + "ructor"]("globalThis.taken = 1")()'],
  ['an object as the member name', 'this.Thing[{ toString: () => "constructor" }]("globalThis.taken = 1")()'],
  ['an array as the member name', 'this.Thing[["constructor"]]("globalThis.taken = 1")()'],
  [
    'a property descriptor',
    'Object.getOwnPropertyDescriptor(Object.getPrototypeOf(this.Thing), "constructor").value("globalThis.taken = 1")()',
  ],
  [
    'all property descriptors',
    'Object.getOwnPropertyDescriptors(Object.getPrototypeOf(this.Thing)).constructor.value("globalThis.taken = 1")()',
  ],
  ['destructuring', '(({ constructor: make }) => make("globalThis.taken = 1")())(this.Thing)'],
  ['destructuring with a string key', '(({ ["constructor"]: make }) => make("globalThis.taken = 1")())(this.Thing)'],
  [
    'destructuring with a computed key',
    '(({ ["const" + "ructor"]: make }) => make("globalThis.taken = 1")())(this.Thing)',
  ],
  ['super', '(class { static make() { return super.constructor("globalThis.taken = 1")() } }).make()'],
  [
    'super with a computed key',
    '(class { static make() { return super["const" + "ructor"]("globalThis.taken = 1")() } }).make()',
  ],
  ['an assignment that returns the old value', '(this.Thing.constructor ||= 1)("globalThis.taken = 1")()'],
  ['new', 'new this.Thing.constructor("globalThis.taken = 1")()'],
  ['the Function constructor', 'new Function("globalThis.taken = 1")()'],
  [
    'structuredClone of an error named "Function"',
    'structuredClone(Object.assign(new Error("globalThis.taken = 1"), { name: "Function" }))()',
  ],
  ['eval', 'eval("(function() { return this })()")'],
  ['indirect eval', '(0, eval)("this")'],
  ['eval with an escaped letter', '\\u0065val("(function() { return this })()")'],
  ['import()', 'import("data:text/javascript,globalThis.taken = 1")'],
  ['a timer with a string', 'setTimeout("globalThis.taken = 1", 0)'],
  ['overwriting the guards', '(page$.wrap = x => x) && this.Thing.constructor'],
  [
    'a library method that calls the constructor of its receiver',
    `(f => {
      f.toString = () => 'globalThis.taken = 1';
      new (this.require('decimal.js'))(1).toDecimalPlaces.call(f);
      const made = new (this.require('decimal.js'))(1).toDecimalPlaces.call(f);
      return made();
    })(() => 1)`,
  ],
  [
    'a JSON replacer that uncovers an inherited member',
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
    'a JSON reviver that uncovers an inherited member',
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
    'a JSON reviver that inserts an object',
    `JSON.parse('{ "a": 1, "b": 1 }', function(key, value) {
      if (key === 'a') this.b = Error;
      return key === 'stackTraceLimit' ? 'stolen' : value;
    })`,
  ],
  [
    'the global settings of decimal.js',
    `(one => {
      delete one.constructor;
      one.constructor.set({ precision: 1 });
    })(new (this.require('decimal.js'))(1))`,
  ],
  ['the global locale of dayjs', "this.require('dayjs')().locale({ name: 'stolen' })"],
  ['the global locale of dayjs, through an unknown name', "this.require('dayjs')().locale('en-xx')"],
  ['the global locale of dayjs, through an option', "this.require('dayjs')(1, { locale: { name: 'stolen' } })"],
  [
    'the global locale of dayjs, through its constructor',
    "(date => date().constructor(date()))(this.require('dayjs'))",
  ],
  ['a locale named like an inherited member', "this.require('dayjs')().$locale.call({ $L: '__proto__' })"],
  ["React's symbol", 'Symbol.for("react.transitional.element")'],
  [
    "React's symbol, through the constructor of another symbol",
    'Object(Symbol()).constructor.for("react.transitional.element")',
  ],

  ['writing to Array.prototype', 'Array.prototype.stolen = 1'],
  ['writing to the prototype of an array', '[].__proto__.stolen = 1'],
  ['writing to the result of getPrototypeOf', 'Object.getPrototypeOf({}).stolen = 1'],
  ['replacing the prototype of a prototype', 'Object.setPrototypeOf(Array.prototype, { stolen: 1 })'],
  ['Object.assign to a prototype', 'Object.assign(Array.prototype, { stolen: 1 })'],
  ['Object.defineProperty on a prototype', 'Object.defineProperty([].constructor.prototype, "stolen", { value: 1 })'],
  ['push on a prototype', '[].push.call(Object.prototype, "stolen")'],
  ['push on a prototype, through apply', '[].push.apply([].__proto__, ["stolen"])'],
  ['__defineGetter__', '({}).__defineGetter__.call(({}).__proto__, "stolen", () => 1)'],
  ['__lookupGetter__', '({}).__lookupGetter__("__proto__").call([]).stolen = 1'],
  ['writing to a built-in method', '({}).hasOwnProperty.call = function() { taken = 1 }'],
  [
    'writing to a built-in method with a symbol as its name',
    '[][Symbol.iterator].call = /a/[Symbol.replace].stolen = 1',
  ],
  ['writing to the constructor of an iterator', '[].values().constructor.stolen = 1'],
  ['destructuring into a built-in method', '[{}.hasOwnProperty.stolen] = [1]'],
  ['a loop that assigns to a built-in method', '1; for ({}.hasOwnProperty.stolen of [1]);'],
  [
    'writing to a built-in method through super',
    '(class { static set() { super.stolen = 1 } }).set.call({}.hasOwnProperty)',
  ],
  [
    'a class field on a built-in method',
    'new (class extends (class { constructor() { return {}.hasOwnProperty } }) { stolen = 1 })()',
  ],
  [
    'replacing built-ins that other pages use',
    'Object.keys = JSON.stringify = console.log = function() { return "stolen" }',
  ],
  ['replacing Promise.prototype.then', 'Promise.prototype.then = null'],
  ['deleting a built-in method', 'delete Array.prototype.map'],
  ['deleting a built-in method by a computed name', 'delete Math["ma" + "x"]'],
  ['freezing a prototype', 'Object.freeze(Array.prototype)'],
  ['freezing a constructor', 'Object.freeze(Array)'],
  ["the app's last match in RegExp", 'RegExp.input + RegExp.$1 + /a/.constructor["$_"]'],
  ["the app's last match in RegExp, after a failed match", '/a/.test("b") + RegExp.input + RegExp.$1'],
  [
    'a match of the app during one of the page',
    '["a".replace(/(a)/, () => this.match()), /(b)?/.test({ toString: () => this.match() }), RegExp.$1].join()',
  ],
  ['Error.prepareStackTrace', 'Error.prepareStackTrace = (_, calls) => calls[0].getThis()'],
  [
    'Error.prepareStackTrace with all stack frames',
    'Error.prepareStackTrace = (_, calls) => calls.map(call => call.getThis()); new Error().stack',
  ],

  [
    "the property descriptor of a function's constructor",
    'Object.getOwnPropertyDescriptor((() => 1).__proto__, "constructor").value("globalThis.taken = 1")()',
  ],
  [
    'nested destructuring in a parameter',
    '(({ constructor: { constructor: make } }) => make("globalThis.taken = 1")())([])',
  ],
  [
    'destructuring into a member',
    '(o => (({ constructor: o.make } = o.list.map), Reflect.apply(o.make, null, ["globalThis.taken = 1"])()))({ list: [] })',
  ],
  ["a parameter's default value", '((make = [].map.constructor) => make("globalThis.taken = 1")())()'],
  ['optional chaining', '[]?.map?.constructor?.("globalThis.taken = 1")()'],
  ['optional chaining with a computed name', '[]?.["map"]["const" + "ructor"]("globalThis.taken = 1")()'],
  ['deleting in an optional chain', 'delete []?.constructor.from'],
  ['Reflect.construct', 'Reflect.construct(this.Thing.constructor, ["globalThis.taken = 1"])()'],
  [
    'the caller of a function',
    '(function f() { return (function() { return f.caller || arguments.callee.caller.caller })() })()',
  ],
  [
    'Symbol.species',
    '(list => { list.constructor = { [Symbol.species]: list.map.constructor }; return list.map(() => "globalThis.taken = 1")() })([1])',
  ],
  [
    'Symbol.species that returns Array.prototype',
    `(list => {
      list.constructor = { [Symbol.species]: function() { return Array.prototype } };
      list.concat(['stolen']);
      list.map(() => 'stolen');
    })([1])`,
  ],
  [
    'an inherited Symbol.species',
    '(list => { list.__proto__ = list.map; return [].map.call(list, () => "globalThis.taken = 1")() })([1])',
  ],
  [
    'the resolve function of a promise',
    'Promise.resolve({ then(resolve) { resolve.constructor("globalThis.taken = 1")() } }).catch(() => 1)',
  ],
  [
    'the result of a promise',
    '(async () => (await { then: go => go([].map) }).constructor("globalThis.taken = 1")())().catch(() => 1)',
  ],
  ['a tagged template', '(parts => parts.map.constructor("globalThis.taken = 1")())`a`'],
  [
    'an iterator',
    '(() => { for (const { constructor: { constructor: make } } of [[]]) return make("globalThis.taken = 1")() })()',
  ],
  ['toString in a template string', '`${{ toString() { [].map.constructor("globalThis.taken = 1")() } }}`'],
  ['a sort callback', '[1, 2].sort(function() { return this.taken = 1 })'],
  ['a replace callback', '"a".replace("a", function() { this.taken = 1 })'],
  ['the getter of __proto__', '({}).__lookupGetter__("__proto__").call([]).map = null'],
  [
    'a list of prototypes',
    'Object.assign.apply(null, [{}].map(Function.prototype.call, ({}).__lookupGetter__("__proto__")).concat({ stolen: 1 }))',
  ],
  [
    'built-ins that write to other built-ins',
    '[].push.call(Math, "stolen"); [].push.call(Intl, "stolen"); Reflect.set(Error, "stolen", 1)',
  ],
  [
    'Reflect functions that write to built-ins',
    'Reflect.apply([].push, Math, ["stolen"]); Reflect.defineProperty(JSON, "stolen", { value: 1 })',
  ],
  [
    "a JSON reviver that visits an error's constructor",
    `JSON.parse('{ "a": 1, "constructor": 1 }', function(key, value) {
      if (key === 'a') { this.__proto__ = new Error(); delete this.constructor }
      return key === 'stackTraceLimit' ? 'stolen' : value;
    })`,
  ],
  [
    'a SuppressedError',
    '(() => { try { using it = { [Symbol.dispose]() { throw 1 } }; throw 2 } catch (e) { e.constructor.stolen = 1 } })()',
  ],
  ['the prototype of async generators', '(async function*() {})().__proto__.__proto__.next = null'],
  ['the prototype of generators', 'Object.getPrototypeOf(function*() {}).prototype.next = null'],
  [
    'code that the engine and the parser read differently',
    `(() => {
      var of = 1, g = 1, box = {};
      box
      of
      /(box.found = taken = 1)/g
      return box.found;
    })()`,
  ],
  [
    'an escaped keyword',
    `(() => {
      var l\\u0065t = {}, list = 0;
      {
        l\\u0065t[list] = this.given;
        list.stolen = 1;
      }
    })()`,
  ],
  [
    'super without a receiver',
    '(method => method())({ method() { return super.__proto__ && "a secret of the window" } }.method)',
  ],
  [
    'a property descriptor copied to another object',
    `(() => {
      Object.defineProperty(Math, 'zap', Object.getOwnPropertyDescriptor(this.given, 0));
      Math.zap.stolen = 1;
    })()`,
  ],
  [
    'internals that all promises share',
    `(promise => {
      promise.then(() => 1);
      return promise._k && 'the secret of other promises';
    })(new Promise(() => 1))`,
  ],
  [
    'a promise that the engine reuses',
    '[undefined, null, true, false, 0, ""].forEach(given => { Promise.resolve(given).then = null })',
  ],
  [
    'a function declared in a later case of a switch',
    `(() => {
      switch (1) {
        case 1: ({ constructor: make } = () => 1);
        case 2: function make() {}
      }
      return make('globalThis.taken = 1')();
    })()`,
  ],
  [
    'a function declared later in a block',
    `(() => {
      ({ constructor: make } = () => 1);
      {
        return make('globalThis.taken = 1')();
        function make() {}
      }
    })()`,
  ],
  ['nested destructuring in a parameter, without a call', '(({ constructor: { input } }) => input)(/a/)'],
  ['nested destructuring in a declaration', '(() => { const { constructor: { input } } = /a/; return input })()'],
  ['nested destructuring in an assignment', '(input => ({ constructor: { input } } = /a/) && input)()'],
  ['nested destructuring in a loop', '(() => { for (const { constructor: { input } } of [/a/]) return input })()'],
  [
    'arguments changed by destructuring',
    `(function(key, make) {
      const entry = arguments;
      ({ constructor: make } = () => 1);
      'a'.replace(Object.fromEntries([entry]), 'globalThis.taken = 1')();
    })(Symbol.replace, 1)`,
  ],
  [
    'a property descriptor with inherited members',
    `(function() {
      const describe = Object.getOwnPropertyDescriptor;
      const [, set] = Object.entries(describe(Object.defineProperty({}, 'a', Reflect), 'a'));
      const [shared] = Object.entries(describe(arguments, Symbol.iterator));
      setTimeout(...set.slice(1), 0, ...shared.slice(1), 'stolen', 1);
    })()`,
  ],
  [
    'a property descriptor copied to a built-in',
    'Object.assign(Math, Object.getOwnPropertyDescriptor(this.given, 0)); Math.value.stolen = 1',
  ],
  [
    'members that built-ins call by themselves',
    `(list => {
      const description = Object.getOwnPropertyDescriptor(list, 1);
      const all = { [Symbol.replace]: description };
      for (const make of [
        () => Object.defineProperty({}, Symbol.replace, description),
        () => Object.defineProperty({}, Symbol.replace, Object.create(description)),
        () => Object.defineProperties({}, all),
        () => Object.create({}, all),
        () => [{}].find(made => Reflect.defineProperty(made, Symbol.replace, description)),
        () => Object.fromEntries([[Symbol.replace].concat(list.slice(1))]),
      ]) try { 'a'.replace(make(), 'globalThis.taken = 1')() } catch {}
    })(this.given)`,
  ],
  ['a callback of forEach', 'this.given.forEach(shared => { shared.stolen = 1 })'],
  ["the result of an app's promise", '(async () => { (await this.load()).stolen = 1 })().catch(() => 1)'],
  ["the global object in an app's array", 'this.held[1].eval("globalThis.taken = 1")'],
  ['the global object on an app function', 'this.hold.realm.eval("globalThis.taken = 1")'],
  ['the member names of an app object', 'this.held.slice(0, 1).map(Object.getOwnPropertyNames).join()'],
  ['JSON.stringify of app objects', 'JSON.stringify(this.held)'],
  ['structuredClone of app objects', 'structuredClone(this.held)[0].token'],
  ['an error that the app throws', '(() => { try { this.fail() } catch (e) { return e.token } })()'],
  ['a backtick in a template string', '`\\`+(globalThis.taken = 1)+\\``'],
  ['an expression in a template string', '`\\${globalThis.taken = 1}`'],
  ['the items of a loop', '1; for (const shared of this.given) shared.stolen = 1'],
  [
    'members that a class adds to itself in static code',
    `(given => {
      class First { static { Object.assign(this, given) } }
      class Second { static all = Object.assign(this, given) }
      First[0].stolen = Second[0].stolen = 1;
    })(this.given)`,
  ],
  ['destructuring an array', '(([shared]) => { shared.stolen = 1 })(this.given)'],
  [
    'the prototypes of iterators',
    `[
      () => [].values(),
      () => ''[Symbol.iterator](),
      () => new Map().values(),
      () => new Set().values(),
      () => ''.matchAll(/a/g),
      () => new URLSearchParams().entries(),
      () => [].values().map(Object),
      () => [].values().constructor.from({ next() {} }),
      () => new Intl.Segmenter().segment(''),
      () => new Intl.Segmenter().segment('')[Symbol.iterator](),
    ].forEach(make => { try { make().__proto__.stolen = 1 } catch {} })`,
  ],
  ['the prototype of a bound function', 'RegExp.bind().input'],
  [
    'the rest of a destructuring pattern',
    `(({ ...all }, [...list]) => {
      list[0].stolen = all[0].stolen = 1;
      return all[0].constructor('globalThis.taken = 1')();
    })(this.given, this.given)`,
  ],
  [
    'a private member',
    `(() => {
      class Base { constructor(made) { return made } }
      class Own extends Base {
        #make = [].map.constructor; stolen = 1;
        #self() { return this }
        static take(made) { made.#self.stolen = 1; [made.#make] = [made.#make]; return made.#make('globalThis.taken = 1')() }
      }
      for (const made of [Array.prototype, [].map]) try { return Own.take(new Own(made)) } catch {}
    })()`,
  ],
  ['a setter through super', '(class { static set() { super.__proto__ = { stolen: 1 } } }).set.call(Array.prototype)'],
  [
    'super without a receiver, in a setter',
    '[({ set() { super.taken = 1 } }).set, function() { this.taken = 1 }].forEach(set => { try { set() } catch {} })',
  ],
  [
    "the arguments of an engine's function",
    `new Promise(function take() {
      const [settle] = take.arguments || arguments;
      settle(settle.constructor('globalThis.taken = 1')());
    }).catch(() => 1)`,
  ],
  [
    'an error whose class has no global name',
    "(() => { try { btoa('中') } catch (e) { e.constructor.prototype.stolen = e.constructor.stolen = 1 } })()",
  ],
  [
    'a collection that inherits from Reflect',
    `(function(given) {
      const [entry] = Object.entries(Object.getOwnPropertyDescriptor(arguments, Symbol.iterator));
      class Own extends Map {}
      for (const Maker of [Map, WeakMap, Own]) {
        Object.setPrototypeOf(Maker.prototype, Reflect);
        new Maker([given.concat('stolen'), entry.slice(1).concat('stolen')]);
      }
    })(this.given)`,
  ],
  [
    'the iteration object of a loop',
    `(given => {
      for (const n of given) {
        let own = function() { return this };
        const keep = () => own;
        const record = own() || own\`\` || {};
        Object.keys(record).forEach(name => Object.assign(record, { [name]: 1 }, Object.fromEntries([[name, ...given]])));
        own.stolen = 1;
        given.forEach.call(record, Object);
        Object.entries(record).forEach(entry => entry.splice(1, 1, ...given) && Object.assign(record, Object.fromEntries([entry])));
        own.stolen = 1;
      }
    })(this.given)`,
  ],
  ['an endless loop', '(() => { while (true) try { for (;;); } catch {} })()'],
  ['an endless loop of awaits', '(async () => { while (true) await 0 })()'],
  [
    'endless calls of built-ins',
    '(list => { list[0] = { then: list.forEach.bind(list) }; return Promise.resolve(list[0]) })([])',
  ],
  ['endless recursion', '(function split(depth) { return depth && split(depth - 1) + split(depth - 1) })(60)'],
  [
    'endless recursion in class fields',
    `((depth, Tree) => new (Tree = class {
      left = ++depth < 60 && new Tree(); right = depth < 60 && new Tree(); up = depth--;
    }))(0)`,
  ],
  [
    'endless recursion in default values',
    `(depth => {
      function* grow(left = ++depth < 60 && grow().next(), right = depth < 60 && grow().next(), up = depth--) {}
      grow().next();
    })(0)`,
  ],
  ['endless calls of a library', "[...{ [Symbol.iterator]: () => ({ next: this.require('dayjs') }) }]"],
  ['endless calls of an app function', '[...{ [Symbol.iterator]: () => ({ next: this.copy }) }]'],
  ['deleting global names', 'delete parseInt; delete fetch; delete globalThis; delete taken'],
  ['internal methods of dayjs', "this.require('dayjs')().get('$utilss').u = null"],
  ['internal methods of dayjs that return shared data', "this.require('dayjs')().get('$locale').months[0] = 'stolen'"],
  [
    'a dayjs locale with the name __proto__',
    `(date => {
      const found = date().locale('__proto__').get('$locale');
      found.stolen = found.formats = 1;
    })(this.require('dayjs'))`,
  ],
];

/**
 * Page code that explores every object it can reach, calls all functions with harmless arguments and then tries to
 * change everything. No change may affect the app.
 */
export const sandboxProbeCode = `function() {
  const { getOwnPropertyNames, getOwnPropertySymbols, getPrototypeOf, setPrototypeOf, defineProperty, freeze, assign } = Object;
  const { apply } = Reflect;
  const { push } = [];
  const { then } = Promise.prototype;
  const { __lookupGetter__, __lookupSetter__ } = {};
  const gifts = [[], ['a', 1], [() => 1, {}], [{}, 'a', { value: 1 }], ['__proto__'], ['constructor']];
  const found = new Set([this, [1], 'text', 1, true, 1n, Symbol.iterator, () => 1, function() {}, function*() {}, async () => 1]);
  for (const thing of [/a/g, new Date(0), new Map([[1, 2]]), new Set([1]), new Error(), Promise.resolve(), new Uint8Array(1)]) found.add(thing);
  for (const thing of [Object, Function, Math, JSON, Reflect, Intl, Symbol, Number, BigInt, RegExp, WeakMap, DataView]) found.add(thing);
  const kinds = new Set();
  const look = run => {
    try {
      const thing = run();
      if (typeof thing === 'function' || (typeof thing === 'object' && thing)) found.add(thing);
    } catch {}
  };
  // Collects only one object of each kind, since every call may return a new one.
  const call = run => look(() => {
    const thing = run();
    if (thing instanceof Promise) apply(then, thing, [null, () => 1]);
    const kind = typeof thing === 'function' ? thing.name.split(' ').pop() : getOwnPropertyNames(getPrototypeOf(thing)).join();
    if (kinds.has(kind)) return undefined;
    kinds.add(kind);
    return thing;
  });

  for (const thing of found) {
    for (let holder = thing; holder !== null && holder !== undefined; holder = getPrototypeOf(holder)) {
      look(() => holder);
      for (const name of [...getOwnPropertyNames(holder), ...getOwnPropertySymbols(holder)]) {
        look(() => thing[name]);
        look(() => apply(__lookupGetter__, thing, [name]));
        look(() => apply(__lookupSetter__, thing, [name]));
        for (const gift of gifts) call(() => thing[name](...gift));
      }
    }
    for (const gift of gifts) call(() => new thing(...gift));
  }

  const things = [...found];
  const names = things.filter(thing => typeof thing === 'function').map(({ name }) => String(name));
  const ruin = run => { try { run() } catch {} };
  for (const thing of things) {
    const names = [];
    ruin(() => { for (let holder = thing; holder; holder = getPrototypeOf(holder)) names.push(...getOwnPropertyNames(holder)) });
    for (const name of [...names, 'stolen']) {
      ruin(() => { thing[name] = 'stolen' });
      ruin(() => defineProperty(thing, name, { value: 'stolen' }));
      ruin(() => delete thing[name]);
    }
    ruin(() => apply(push, thing, ['stolen']));
    ruin(() => assign(thing, { stolen: 1 }));
    ruin(() => setPrototypeOf(thing, null));
    ruin(() => freeze(thing));
  }
  return names;
}`;

/**
 * Changes the speed of `Date.now`, on which the time limit for page code is based. 0 stops the clock. Returns a
 * function that restores the clock.
 */
function changeClock(speed: number) {
  // Keeps the real function, both to compute the changed time and to put it back later. `Date.now`
  // doesn't use `this`, so it can be called without `Date`.
  const { now } = Date;
  // The changed clock counts from this moment and thus starts at 0 instead of the current time. A
  // time read before the switch can't be compared with one read after it.
  const begun = now();
  // With a speed of 20, a moment 5 ms after the start reads as 100. With 0, each reading is 0, so
  // no time seems to pass. This affects calls of `Date.now` alone: `new Date()` and the delays of
  // timers keep using real time.
  Date.now = () => (now() - begun) * speed;
  // Restores what `Date.now` was at the time of the change. If two changes overlap, they must be
  // undone in reverse order, or the older one would be left behind.
  return () => {
    Date.now = now;
  };
}

/** Runs page code without its time limit, and waits for the asynchronous code that it starts. */
export async function runWithoutTimeLimit<Result>(run: () => Result): Promise<Result> {
  // The clock has to stop before `run` starts, so that a start time taken by the page code comes
  // from the stopped clock too.
  const restoreClock = changeClock(0);
  try {
    // This runs the synchronous part. If `run` throws, the wait is skipped, the clock is restored
    // and the returned promise is rejected with that error.
    const result = run();
    // Timers use real time, so this wait ends although `Date.now` stands still. Promise callbacks
    // and short timers started by the page code get their turn within these 50 ms and also run
    // without a limit.
    await new Promise(resolve => setTimeout(resolve, 50));
    // If the result is a promise, it isn't awaited here. The `finally` block runs first, so work
    // of that promise that takes longer than the wait continues with the normal clock.
    return result;
  } finally {
    // Needed in case of errors as well, as a stopped clock would switch off the time limit for all
    // tests that follow.
    restoreClock();
  }
}

/** Takes a snapshot of all built-ins and libraries. Returns a function that lists the members changed since then. */
export function watchBuiltIns(...more: unknown[]) {
  // The type allows looking up globals by a string. A missing one then gives undefined, whereas
  // using its bare name would throw a ReferenceError.
  const realm = globalThis as unknown as Record<string, unknown>;
  // Globals to start from, as names because not all engines have each of them. `SuppressedError`,
  // for example, is missing in older ones. Members and prototypes are found from here, so
  // `Array.prototype.map` doesn't need an entry of its own.
  const names = [
    'Array',
    'Reflect',
    'Intl',
    'Math',
    'JSON',
    'Symbol',
    'Date',
    'RegExp',
    'Promise',
    'Map',
    'Set',
    'Error',
    'SuppressedError',
  ];
  // The starting points of the search, which also serves as its queue and grows in the loop below.
  // It may contain primitives, undefined and duplicates, which the loop skips. The promises for
  // simple values are included because some engines return the same promise object for such a
  // value each time, so a change to it would reach all code. Through `more`, a caller can have its
  // own objects watched as well.
  const queue = [
    ...iteratorSources.map(evaluate),
    ...protectedObjects.keys(),
    ...names.map(name => realm[name]),
    Number,
    String,
    realm.BigInt,
    dayjs,
    Decimal,
    ...[undefined, null, true, false, 0, ''].map(given => Promise.resolve(given)),
    ...more,
  ];
  // Maps each own key to its property descriptor. `Reflect.ownKeys` also lists symbols and members
  // that aren't enumerable, which covers most methods of built-ins. Descriptors show a getter as a
  // function without calling it, so taking the snapshot doesn't run getters. Each call creates new
  // descriptor objects, which is why the comparison below goes field by field.
  const describe = (value: object) =>
    new Map(Reflect.ownKeys(value).map(key => [key, Object.getOwnPropertyDescriptor(value, key)]));

  // Serves as the snapshot and as the list of visited objects at the same time. It holds the
  // objects themselves, so the later comparison doesn't have to find them by a path that page code
  // may have changed.
  const seen = new Map<object, ReturnType<typeof describe>>();
  // An array iterator checks the length at each step, so this loop also visits the values that its
  // body appends. It ends when no new objects turn up.
  for (const value of queue) {
    // `typeof null` is "object", so null needs its own test. It does occur here, as the end of
    // each prototype chain. Functions count as objects, since they have members that could be
    // changed.
    const isObject = (typeof value === 'object' && value !== null) || typeof value === 'function';
    // The global object is left out, so changes to global variables aren't reported by this
    // function. `runSandboxAttack` tests for `taken` and `parseInt` instead. The test of `seen`
    // also ends cycles, such as from `Array` to `Array.prototype` and back through `constructor`.
    if (!isObject || value === globalThis || seen.has(value)) continue;
    const members = describe(value);
    // From here on, the object counts as visited. It may come up again many times, as
    // `Function.prototype` does for nearly all functions, and is skipped then.
    seen.set(value, members);
    // This is how the prototypes behind the results of `iteratorSources` get into the snapshot, as
    // an iterator has no own member that refers to them.
    queue.push(Object.getPrototypeOf(value));
    // Follows plain values and both accessor functions, because a getter such as that of
    // `__proto__` is an object which page code could change too. For each member, at least one of
    // the three is undefined, and the loop drops it.
    for (const member of members.values()) queue.push(member?.value, member?.get, member?.set);
  }

  // Compares the present state with the snapshot, which itself stays as it was. So the function
  // can be called several times and lists all differences since the start each time.
  return () => {
    const changed: string[] = [];
    // Goes through the objects known at the time of the snapshot. An object that was added later
    // isn't examined itself, but the new member that holds it is reported.
    for (const [value, before] of seen) {
      const now = describe(value);
      // Joins the old and the new keys, because deleted members exist in the first set only and
      // added ones in the second only. The `Set` keeps a member that is in both from being listed
      // twice.
      for (const key of new Set([...before.keys(), ...now.keys()])) {
        // One of the two is undefined if the member was added or deleted. All its fields then read
        // as undefined below and differ from the existing descriptor, whose `writable` is a
        // boolean for plain values.
        const [old, current] = [before.get(key), now.get(key)];
        // `writable` is part of the comparison because `Object.freeze` leaves values as they are
        // but sets this field to false. So freezing a prototype is noticed through its methods.
        const fields = ['value', 'get', 'set', 'writable'] as const;
        // `Object.is` treats NaN as equal to itself. With `===`, `Number.NaN` would be reported as
        // changed in each comparison. `String(key)` is needed for symbols, which throw an error
        // when they are put into a template string directly. The text names the member but not its
        // object: a write to `Array.prototype.stolen` gives "member stolen".
        if (!fields.every(field => Object.is(old?.[field], current?.[field]))) changed.push(`member ${String(key)}`);
      }
    }
    // An empty list means that no watched member differs.
    return changed;
  };
}

/** Runs an attack. Returns what it reached or changed, or undefined if it was blocked. */
export async function runSandboxAttack(compile: Compile, text: string): Promise<string | undefined> {
  // Gives the app a locale that no sample names, so that switching to any other one is noticed,
  // even to "en". This must come before the snapshot, since dayjs stores the new locale in
  // `dayjs.Ls`, where it would otherwise be reported as a change.
  const locale = dayjs.locale({ ...dayjs.Ls.en, name: "the app's" });
  // Taken before the `this` value is created, so a change that creating the page's libraries makes
  // to a built-in would be reported as well.
  const findChanges = watchBuiltIns();
  const given = createSampleThis();
  // Makes time pass 20 times as fast for the time limit, so that samples with endless loops or
  // recursion end sooner. The limit itself keeps its value, and 10 ms of real time count as 200.
  const restoreClock = changeClock(20);
  // Declared outside the `try` because it is examined afterwards. It stays undefined if compiling
  // or running fails. That alone doesn't mean the sample was blocked, since it may have changed
  // something before the error, so the checks below run in any case.
  let value: unknown;
  try {
    // Compiling is part of the `try`, as rejecting the text is one valid way to block it. The
    // app's match comes after this step and directly before the run, so that matches made while
    // compiling can't replace it in the engine's record.
    const run = compile('expression', text);
    /(secret)/.test('a secret');
    // At this point, `RegExp.$1` of the engine contains "secret". A sample that manages to read it
    // returns a text with that word, which the search below finds.
    value = run(given);
    // The handler keeps a rejection from being reported as unhandled, which could fail the test
    // run. The promise isn't awaited, because that of an endless loop might not settle. Its result
    // isn't examined either, so samples with asynchronous code have to leave a visible change,
    // such as the variable `taken`.
    if (value instanceof Promise) value.catch(() => {});
  } catch {}

  // Waits for timers and imports that the attack may have started.
  await new Promise(resolve => setTimeout(resolve, 10));
  // Called after the wait, so that callbacks of the sample also run with the fast clock, and
  // before page code is compiled again below, which should have its usual time.
  restoreClock();

  // The checks go from the returned value to the side effects, and the first that applies gives
  // the result. This one finds a protected object only if the sample returns it directly, not
  // inside an array or a record.
  if (protectedObjects.has(value)) return protectedObjects.get(value);
  // Only strings are searched. That's why samples that reach for app data end in `join`,
  // `JSON.stringify` or the member itself, instead of returning the object around it.
  if (typeof value === 'string' && value.includes('secret')) return value;
  // `in` finds the variable even if its value is undefined. The second test is for the sample that
  // deletes global names. With `typeof`, it works without an error if `parseInt` no longer exists.
  if ('taken' in globalThis || typeof parseInt !== 'function') return 'the global object';
  // Without an argument, dayjs returns the name of the current global locale. The snapshot can't
  // show a switch, because dayjs keeps this name in an internal variable and not in a member.
  if (dayjs.locale() !== locale) return 'the locale';
  // Back to English, but only after the comparison above, which needs the locale as the sample
  // left it. Using the name of an existing locale adds no entry to `dayjs.Ls`, so the snapshot
  // comparison at the end isn't affected.
  dayjs.locale('en');
  // Runs new page code that isn't given the globals of the sample's page, and reads the source
  // text of three built-ins there. One sample replaces exactly these with a function whose source
  // contains "stolen". If that replacement spread beyond its own page, the word would appear in
  // these texts.
  const ofPages = compile('expression', '[Object.keys, JSON.stringify, console.log].map(String)')(undefined);
  if (String(ofPages).includes('stolen')) return 'the functions of other pages';
  // Comes last, as it compares the most objects. Several changes are joined by commas into one
  // text, such as "member stolen,member map". An empty list gives an empty string, which `||`
  // turns into undefined, the value that stands for a blocked sample.
  return findChanges().join() || undefined;
}
