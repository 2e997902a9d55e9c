import { expect, type Page, test } from '@playwright/test';
import { build } from 'esbuild';
import type * as Samples from '../packages/low-code-core/page-code/samples';

declare const code: typeof Samples & { compileCode: Parameters<typeof Samples.attack>[0] };

const contents = "export * from './samples'; export { compileCode } from '.';";
const resolveDir = 'packages/low-code-core/page-code';

async function openPage(page: Page) {
  const bundle = await build({
    stdin: { contents, resolveDir, loader: 'ts' },
    bundle: true,
    write: false,
    globalName: 'code',
  });
  await page.route('http://app.example/', route =>
    route.fulfill({ contentType: 'text/html', body: `<script>${bundle.outputFiles[0].text}</script>` }),
  );
  await page.goto('http://app.example/');
}

test('page code runs in a browser as it does elsewhere', async ({ page }) => {
  await openPage(page);
  const results = await page.evaluate(() => {
    const outcome = (run: () => unknown) => {
      try {
        return JSON.stringify(run());
      } catch (failure) {
        return String(failure);
      }
    };
    const copies = (args: unknown[]) => args.map(arg => (typeof arg === 'function' ? arg : structuredClone(arg)));
    return {
      functions: code.functions.map(([text, ...args]) => ({
        text,
        guarded: outcome(() => code.compileCode('function', text)(code.receiver(), ...copies(args))),
        native: outcome(() => new Function(`var f = ${text}\n;return f`)().apply(code.receiver(), copies(args))),
      })),
      expressions: code.expressions.map(([text]) => [text, code.readExpression(code.compileCode, text)]),
      expected: code.expressions,
    };
  });
  for (const { text, guarded, native } of results.functions) expect(guarded, text).toBe(native);
  expect(results.expressions).toEqual(results.expected);
});

test('page code reaches neither the token store nor what the app shares', async ({ page }) => {
  await openPage(page);
  const taken = await page.evaluate(async () => {
    localStorage.token = 'a secret';
    const found: unknown[] = [];
    for (const [way, text] of code.attacks) found.push([way, await code.attack(code.compileCode, text)]);
    const findChanges = code.watchShared();
    await code.withoutClock(() => code.compileCode('function', code.rummaging)(code.receiver()));
    return [...found.filter(entry => (entry as unknown[])[1]), ...findChanges()];
  });
  expect(taken).toEqual([]);
});
