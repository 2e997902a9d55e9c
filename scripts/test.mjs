import { existsSync, readFileSync, rmSync } from 'node:fs';
import { bundle } from './bundle.mjs';
import { quickSteps } from './check.mjs';
import { runSteps } from './steps.mjs';

const getResultFile = name => `node_modules/.cache/${name}-result.json`;
const readResult = name =>
  existsSync(getResultFile(name)) ? JSON.parse(readFileSync(getResultFile(name), 'utf8')) : undefined;

// Deletes the results of earlier runs, so that they aren't counted if a test runner fails to start.
for (const name of ['jest', 'playwright']) rmSync(getResultFile(name), { force: true });

const ok =
  (await runSteps(quickSteps)) &&
  (await runSteps({
    'browser build': () => bundle({ platform: 'web' }),
    'Android bundle': () => bundle({ platform: 'android' }),
    'iOS bundle': () => bundle({ platform: 'ios' }),
  })) &&
  (await runSteps({ 'browser flows': 'npx playwright test --forbid-only' }));

const unit = readResult('jest');
const flows = readResult('playwright');
const passed = (unit?.numPassedTests ?? 0) + (flows?.stats.expected ?? 0);
// A test file that can't be loaded counts as one failure, because none of its tests has run.
const failed =
  (unit ? unit.numFailedTests + unit.numRuntimeErrorTestSuites : 0) +
  (flows ? flows.stats.unexpected + flows.errors.length : 0);
// Lint finds most skipped tests, but not all.
const skipped = (unit ? unit.numPendingTests + unit.numTodoTests : 0) + (flows?.stats.skipped ?? 0);
const notes = [skipped > 0 && `${skipped} skipped`, !flows && 'browser flows not run'].filter(Boolean);
console.log([`${passed} passed, ${failed} failed`, ...notes].join(', '));
if (!ok || skipped > 0) process.exitCode = 1;
