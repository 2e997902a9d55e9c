import { runSteps } from './steps.mjs';

export const quickSteps = {
  'types, browser': 'npx tsc --noEmit -p tsconfig.json',
  'types, phone': 'npx tsc --noEmit -p tsconfig.native.json',
  'types, tools': 'npx tsc --noEmit -p tsconfig.tools.json',
  'types, gallery': 'npx tsc --noEmit -p gallery',
  lint: 'npx biome check --error-on-warnings',
  'unit tests': 'npx jest --silent --json --outputFile=node_modules/.cache/jest-result.json',
};

if (import.meta.url === `file://${process.argv[1]}` && !(await runSteps(quickSteps))) process.exitCode = 1;
