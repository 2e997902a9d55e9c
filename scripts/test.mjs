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
  (await runSteps({ 'browser flows': 'npx playwright test --forbid-only' }));

const unit = resultOf('jest');
const flows = resultOf('playwright');
const passed = (unit?.numPassedTests ?? 0) + (flows?.stats.expected ?? 0);
// A file that can't be loaded counts as one failure, as none of its tests has run.
const failed =
  (unit ? unit.numFailedTests + unit.numRuntimeErrorTestSuites : 0) +
  (flows ? flows.stats.unexpected + flows.errors.length : 0);
// Lint finds most of those that are left out, but not all ways of doing so.
const skipped = (unit ? unit.numPendingTests + unit.numTodoTests : 0) + (flows?.stats.skipped ?? 0);
const notes = [skipped > 0 && `${skipped} skipped`, !flows && 'browser flows not run'].filter(Boolean);
console.log([`${passed} passed, ${failed} failed`, ...notes].join(', '));
if (!ok || skipped > 0) process.exitCode = 1;
