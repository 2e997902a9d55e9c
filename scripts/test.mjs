import { readFileSync } from 'node:fs';
import { bundle } from './bundle.mjs';
import { quickSteps } from './check.mjs';
import { runSteps } from './steps.mjs';

await runSteps(quickSteps);
await runSteps({
  'browser build': () => bundle({ platform: 'web' }),
  'Android bundle': () => bundle({ platform: 'android' }),
  'iOS bundle': () => bundle({ platform: 'ios' }),
});
await runSteps({ 'browser flows': 'npx playwright test' });

const read = name => JSON.parse(readFileSync(`node_modules/.cache/${name}-result.json`, 'utf8'));
const unit = read('jest');
const flows = read('playwright').stats;
console.log(
  `${unit.numPassedTests + flows.expected + flows.flaky} passed, ${unit.numFailedTests + flows.unexpected} failed`,
);
