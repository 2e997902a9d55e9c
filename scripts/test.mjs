import { existsSync, readFileSync, rmSync } from 'node:fs';
import { bundle } from './bundle.mjs';
import { quickSteps } from './check.mjs';
import { runSteps } from './steps.mjs';

const fileOf = name => `node_modules/.cache/${name}-result.json`;
const resultOf = name => (existsSync(fileOf(name)) ? JSON.parse(readFileSync(fileOf(name), 'utf8')) : undefined);

// What an earlier run left must not be counted for one that ends before its tests.
for (const name of ['jest', 'playwright']) rmSync(fileOf(name), { force: true });

const ok =
  (await runSteps(quickSteps)) &&
  (await runSteps({
    'browser build': () => bundle({ platform: 'web' }),
    'Android bundle': () => bundle({ platform: 'android' }),
    'iOS bundle': () => bundle({ platform: 'ios' }),
  })) &&
  (await runSteps({ 'browser flows': 'npx playwright test' }));

const unit = resultOf('jest');
const flows = resultOf('playwright');
const passed = (unit?.numPassedTests ?? 0) + (flows?.stats.expected ?? 0);
// A file that can't be loaded counts as one failure, as none of its tests has run.
const failed =
  (unit ? unit.numFailedTests + unit.numRuntimeErrorTestSuites : 0) +
  (flows ? flows.stats.unexpected + flows.errors.length : 0);
console.log(`${passed} passed, ${failed} failed${flows ? '' : ', browser flows not run'}`);
if (!ok) process.exitCode = 1;
