import { compileCode } from '.';
import { attack, attacks, expressions, functions, readExpression, receiver } from './samples';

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

const structure = (args: unknown[]) => args.map(arg => (typeof arg === 'function' ? arg : structuredClone(arg)));
