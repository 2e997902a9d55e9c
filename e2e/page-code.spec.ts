import { spawnSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import { transformSync } from '@babel/core';
import { expect, type Page, test } from '@playwright/test';
import { build } from 'esbuild';
import type * as Samples from '../packages/low-code-core/page-code/samples';

declare const code: typeof Samples & { compileCode: Parameters<typeof Samples.attack>[0] };

const contents = "export * from './samples'; export { compileCode } from '.';";
const resolveDir = 'packages/low-code-core/page-code';

async function bundle(before = '') {
  const { outputFiles } = await build({
    stdin: { contents: before + contents, resolveDir, loader: 'ts' },
    bundle: true,
    write: false,
    globalName: 'code',
  });
  return outputFiles[0].text;
}

async function openPage(page: Page) {
  const script = await bundle();
  await page.route('http://app.example/', route =>
    route.fulfill({ contentType: 'text/html', body: `<script>${script}</script>` }),
  );
  await page.goto('http://app.example/');
}

const readNatively = () => code.readFunctions(code.natively);

const readGuarded = async () => ({
  functions: await code.readFunctions(text => code.compileCode('function', text)),
  expressions: code.expressions.map(([text]) => [text, code.readExpression(code.compileCode, text)]),
  expected: code.expressions,
});

async function findWaysOut() {
  const found: unknown[] = [];
  for (const [way, text] of code.attacks) found.push([way, await code.attack(code.compileCode, text)]);
  const findChanges = code.watchShared();
  await code.withoutClock(() => code.compileCode('function', code.rummaging)(code.receiver()));
  return [...found.filter(entry => (entry as unknown[])[1]), ...findChanges()];
}

test('page code runs in a browser as it does elsewhere', async ({ page }) => {
  await openPage(page);
  const { functions, expressions, expected } = await page.evaluate(readGuarded);
  expect(functions).toEqual(await page.evaluate(readNatively));
  expect(expressions).toEqual(expected);
});

test('page code reaches neither the token store nor what the app shares', async ({ page }) => {
  await openPage(page);
  await page.evaluate(() => {
    localStorage.token = 'a secret';
  });
  expect(await page.evaluate(findWaysOut)).toEqual([]);
});

/** The program `hermes`, which runs a script as phones do. No package brings it, only one that compiles. */
const engine = process.env.PHONE_ENGINE;

/** What the app's start adds to that engine, as far as page code finds it. */
const additions = `
  globalThis.TextDecoder = require('expo/src/winter/TextDecoder').TextDecoder;
  globalThis.URLSearchParams = require('whatwg-url-minimum').URLSearchParams;`;

/**
 * What differs on this engine by itself: the mapped list of a class of lists is a plain one, and only a phone's system knows how to format numbers.
 */
const ownWays = /extends Array|toLocaleString/;

if (engine) {
  test('page code runs on a phone as it does elsewhere', async ({ page }, info) => {
    await openPage(page);
    const run = `${await bundle(additions)}
      setInterval = setTimeout;
      (${readGuarded})().then(async read => print(JSON.stringify({ ...read, found: await (${findWaysOut})() })), print);`;
    const presets = ['babel-preset-expo'];
    const caller = { name: 'metro', platform: 'android', engine: 'hermes' };
    const script = transformSync(run, { presets, caller, sourceType: 'script', configFile: false, filename: 'run.js' });
    const file = info.outputPath('page-code.js');
    writeFileSync(file, script?.code ?? '');
    const { stdout, stderr } = spawnSync(engine, ['-Xmicrotask-queue', '-w', file], { encoding: 'utf8' });
    expect(stdout, stderr).toContain('{');
    const { functions, expressions, expected, found } = JSON.parse(stdout);

    const native = await page.evaluate(readNatively);
    for (const text of Object.keys(native)) if (ownWays.test(text)) native[text] = functions[text];
    expect(functions).toEqual(native);
    expect(expressions).toEqual(expected);
    expect(found).toEqual([]);
  });
}
