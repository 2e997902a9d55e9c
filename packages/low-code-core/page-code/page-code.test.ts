import { compileCode } from '.';
import {
  attack,
  attacks,
  expressions,
  functions,
  readExpression,
  receiver,
  rummaging,
  watchShared,
  withoutClock,
} from './samples';

const outcome = (run: () => unknown) => {
  try {
    return { value: run() };
  } catch (failure) {
    return { failure: String(failure) };
  }
};

test.each(functions)('runs as it does natively: %s', (text, ...args) => {
  const native = outcome(() => new Function(`var f = ${text}\n;return f`)().apply(receiver(), structure(args)));
  expect(outcome(() => compileCode('function', text)(receiver(), ...structure(args)))).toEqual(native);
});

test.each(expressions)('reads the text %s', (text, value) => {
  expect(readExpression(compileCode, text)).toEqual(value);
});

test.each(attacks)('keeps page code from %s', async (_, text) => {
  expect(await attack(compileCode, text)).toBeUndefined();
});

test.each([
  '({ get name() { return () => super.name } })',
  'class extends Array { constructor(length = super.length) { super(length) } }',
  'class { constructor(name = this.name) {} }',
])("refuses what a phone's engine crashes over: %s", text => {
  expect(() => compileCode('expression', text)).toThrow(SyntaxError);
});

test('page code that goes through all it can reach leaves the app as it was', async () => {
  const findChanges = watchShared();
  const reached = await withoutClock(() => compileCode('function', rummaging)(receiver()));
  expect(reached).toEqual(
    expect.arrayContaining(['push', 'setPrototypeOf', 'formatToParts', 'set __proto__', 'throw']),
  );
  expect(findChanges()).toEqual([]);
});

const structure = (args: unknown[]) => args.map(arg => (typeof arg === 'function' ? arg : structuredClone(arg)));
