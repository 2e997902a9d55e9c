/*
 * Checks that page code compiled by `compilePageCode` gives the same results as native code and
 * reaches nothing that the app keeps from it. `bundle` builds the compiler and its samples into
 * one script with the global `code`. `readNatively`, `readGuarded` and `findEscapes` run where
 * that script runs: in a browser page and, if `PHONE_ENGINE` is set, partly in a phone's engine.
 * They are passed on as source text, so they can use `code` and built-ins, but no variables of
 * this module.
 */
import { spawnSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import { transformSync } from '@babel/core';
import { expect, type Page, test } from '@playwright/test';
import { build } from 'esbuild';
import type * as Samples from '../packages/low-code-core/page-code/samples';

/**
 * Exists for type checking only. The value is the global that the bundled script creates.
 */
declare const code: typeof Samples & { compilePageCode: Parameters<typeof Samples.runSandboxAttack>[0] };

const contents = "export * from './samples'; export { compilePageCode } from '.';";
const resolveDir = 'packages/low-code-core/page-code';

/**
 * Returns the script as text without writing a file. `before` becomes part of the entry module, so
 * that its `require` calls are bundled too.
 */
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
  // The test answers this request itself, so no server is needed. Unlike a blank page, the result
  // has an origin of its own, which `localStorage` requires.
  await page.route('http://app.example/', route =>
    route.fulfill({ contentType: 'text/html', body: `<script>${script}</script>` }),
  );
  await page.goto('http://app.example/');
}

const readNatively = () => code.runFunctionSamples(code.compileWithoutSandbox);

/**
 * `expected` travels with the results, because only the types of the samples are imported here.
 */
const readGuarded = async () => ({
  functions: await code.runFunctionSamples(text => code.compilePageCode('function', text)),
  expressions: code.expressionSamples.map(([text]) => [text, code.runExpressionSample(code.compilePageCode, text)]),
  expected: code.expressionSamples,
});

/**
 * Returns the attacks with a truthy result and the changes to built-ins that the probe code has
 * caused. An empty list means that nothing was found.
 */
async function findEscapes() {
  const found: unknown[] = [];
  for (const [name, text] of code.sandboxAttacks)
    found.push([name, await code.runSandboxAttack(code.compilePageCode, text)]);
  // Has to start before the probe runs, so that the function it returns can report what changed
  // since.
  const findChanges = code.watchBuiltIns();
  await code.runWithoutTimeLimit(() =>
    code.compilePageCode('function', code.sandboxProbeCode)(code.createSampleThis()),
  );
  return [...found.filter(entry => (entry as unknown[])[1]), ...findChanges()];
}

test('runs guarded page code in a browser with the same results as native code', async ({ page }) => {
  await openPage(page);
  const { functions, expressions, expected } = await page.evaluate(readGuarded);
  expect(functions).toEqual(await page.evaluate(readNatively));
  expect(expressions).toEqual(expected);
});

test('keeps page code away from the token and from objects that the app shares', async ({ page }) => {
  await openPage(page);
  await page.evaluate(() => {
    localStorage.token = 'a secret';
  });
  expect(await page.evaluate(findEscapes)).toEqual([]);
});

/**
 * Path of the program `hermes`, which runs scripts with the same JavaScript engine as phones. No npm package contains
 * it, only its compiler.
 */
const engine = process.env.PHONE_ENGINE;

/** Globals that the app adds to this engine at startup and that page code can access. */
const additions = `
  globalThis.TextDecoder = require('expo/src/winter/TextDecoder').TextDecoder;
  globalThis.URLSearchParams = require('whatwg-url-minimum').URLSearchParams;`;

/**
 * Samples whose results always differ on this engine: `map` of an `Array` subclass returns a plain array, and
 * formatting numbers needs the operating system of a phone.
 */
const engineDifferences = /extends Array|toLocaleString/;

// Without a path to the engine, the test isn't registered at all, so it doesn't appear as skipped
// either.
if (engine) {
  test("runs guarded page code on a phone's engine with the same results as in a browser", async ({ page }, info) => {
    await openPage(page);
    // Inserts the functions as source text and prints one JSON object. If `readGuarded` fails, its
    // error is printed instead.
    const run = `${await bundle(additions)}
      setInterval = setTimeout;
      (${readGuarded})().then(async read => print(JSON.stringify({ ...read, found: await (${findEscapes})() })), print);`;
    const presets = ['babel-preset-expo'];
    const caller = { name: 'metro', platform: 'android', engine: 'hermes' };
    const script = transformSync(run, { presets, caller, sourceType: 'script', configFile: false, filename: 'run.js' });
    const file = info.outputPath('page-code.js');
    writeFileSync(file, script?.code ?? '');
    const { stdout, stderr } = spawnSync(engine, ['-Xmicrotask-queue', '-w', file], { encoding: 'utf8' });
    // The error output serves as the message of this check, since it can tell why the results are
    // absent.
    expect(stdout, stderr).toContain('{');
    const { functions, expressions, expected, found } = JSON.parse(stdout);

    const native = await page.evaluate(readNatively);
    // Copies the engine's own result over the native one for the samples known to differ. These
    // then compare as equal, while the others still have to match.
    for (const text of Object.keys(native)) if (engineDifferences.test(text)) native[text] = functions[text];
    expect(functions).toEqual(native);
    expect(expressions).toEqual(expected);
    expect(found).toEqual([]);
  });
}
