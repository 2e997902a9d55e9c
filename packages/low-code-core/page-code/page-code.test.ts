/*
 * Runs the tables of `samples` against `compilePageCode` and checks that page code gets the
 * results of native code while the app's own objects stay unchanged. Each sample function runs
 * natively first and then guarded, and `outcome` turns both results or errors into comparable
 * records. The other tests take a snapshot of the built-ins or pass app objects in, then compare
 * what page code returned with what the app still holds.
 */
import { compilePageCode, createPageGlobals } from '.';
import {
  createSampleThis,
  expressionSamples,
  pageFunctionTestCases,
  runExpressionSample,
  runSandboxAttack,
  runWithoutTimeLimit,
  sandboxAttacks,
  sandboxProbeCode,
  watchBuiltIns,
} from './samples';

/**
 * Awaiting inside the `try` catches synchronous errors and rejected promises alike. Errors become
 * strings, so they match by name and message instead of by stack or identity.
 */
const outcome = async (run: () => unknown) => {
  try {
    return { value: await run() };
  } catch (failure) {
    return { failure: String(failure) };
  }
};

test.each(pageFunctionTestCases)('runs guarded code like native code: %s', async (text, ...args) => {
  // Both runs get their own `this` and arguments, since samples such as the one that sets
  // `row.done` change what they receive.
  const native = await outcome(() =>
    new Function(`var f = ${text}\n;return f`)().apply(createSampleThis(), structure(args)),
  );
  expect(await outcome(() => compilePageCode('function', text)(createSampleThis(), ...structure(args)))).toEqual(
    native,
  );
});

test.each(expressionSamples)('evaluates the string %s', (text, value) => {
  expect(runExpressionSample(compilePageCode, text)).toEqual(value);
});

test.each(sandboxAttacks)('blocks an attack through %s', async (_, text) => {
  expect(await runSandboxAttack(compilePageCode, text)).toBeUndefined();
});

test('changes nothing in the app when page code tries to change everything it can reach', async () => {
  const findChanges = watchBuiltIns();
  const reached = await runWithoutTimeLimit(() => compilePageCode('function', sandboxProbeCode)(createSampleThis()));
  // Without this check, a probe that stopped early would pass, as it would have changed nothing.
  expect(reached).toEqual(
    expect.arrayContaining(['push', 'setPrototypeOf', 'formatToParts', 'set __proto__', 'throw']),
  );
  expect(findChanges()).toEqual([]);
});

test('passes the results of promises to page code', async () => {
  const text = `async function(given) {
    const later = new Promise(settle => setTimeout(() => settle(() => 2), 0));
    const all = await Promise.all([{ then(settle) { settle(() => 1) } }, later, given]);
    return [all[0](), all[1](), all[2].n, await (async () => 4)()];
  }`;
  expect(await compilePageCode('function', text)(undefined, Promise.resolve({ n: 3 }))).toEqual([1, 2, 3, 4]);
});

test('lets page code change the objects that it receives', () => {
  const page = createPageGlobals();
  const own = compilePageCode('expression', '({ n: 1, add() {} })', page)(undefined);
  const records = [{ n: 1 }, own];
  for (const record of records) compilePageCode('function', 'one => one.n++', page)(undefined, record);
  expect(records).toMatchObject([{ n: 2 }, { n: 2 }]);
});

test('gives page code nothing but data of the app', async () => {
  class Store {
    token = 'a secret';
    read = () => this.token;
  }
  const store = new Store();
  const record = {
    rows: [{ price: 1, store, all: () => store }],
    store,
    add: (price: number) => ({ price, store, add: record.add }),
    all: (): object => record,
  };
  const look = `async function(...given) {
    const [seen, built] = [[], []];
    for (const [store, Store, record, ask] of [given, arguments]) {
      JSON.parse('{ "first": 1, "last": 1 }', function(key, value) {
        if (key === 'first') this.last = { ...record };
        built.push(value);
        return value;
      });
      built.push(await ask(...Object.values(record).slice(1)));
      const all = Object.entries(record).pop();
      all[0] = 'get';
      Object.defineProperty({}, 'all', Object.fromEntries([all])).all.rows[0].price = 100;
      for (const name of ['__proto__', 'toJSON']) {
        for (const entry of Object.entries(record.rows[0])) {
          entry[0] = name;
          const made = Object.assign({ constructor: 1 }, Object.fromEntries([entry]));
          built.push(made.token, JSON.stringify(made));
        }
      }
      record.rows[0].price++;
      record.add.note = 'changed';
      const answer = await ask(record.add(3));
      seen.push(store, Store.prototype, record.store, answer.store, answer.add, answer.price);
      record.add = () => ({});
    }
    return JSON.stringify([seen, given, arguments, this, Object.values(given[2]), built]);
  }`;
  const ask = async (given: object) => ({ ...given, ...record.add(5) });
  const seen = String(await compilePageCode('function', look)({ store, find: () => store }, store, Store, record, ask));
  // In an array, `JSON.stringify` writes undefined and functions as null. So the first round of
  // the loop gives five nulls and the price 5 from `ask`, and the next null starts the second
  // round.
  expect(seen).toContain('[null,null,null,null,null,5,null');
  expect(seen).not.toContain('secret');
  // The price goes from 1 to 3, as the loop runs for `given` and for `arguments`. The 100 went to
  // a copy that `record.all` returned.
  expect(record).toMatchObject({ rows: [{ price: 3 }] });
  expect(record.add).not.toHaveProperty('note');
  expect(record.add(1)).toHaveProperty('store');
});

/**
 * Functions and undefined pass through unchanged, because JSON can't represent them. Null has the
 * type "object" and survives the round trip.
 */
const structure = (args: unknown[]) =>
  args.map(arg => (typeof arg === 'object' ? JSON.parse(JSON.stringify(arg)) : arg));
