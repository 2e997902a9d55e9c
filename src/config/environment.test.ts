/*
 * Checks which settings a build picks for a stored environment name. Each case writes the build
 * variables and the stored name, loads the module afresh and compares the configuration that it
 * returns.
 */
import type * as Environment from './environment';

/**
 * A copy is needed here, because startWith writes to `process.env` itself.
 */
const build = { ...process.env };
afterEach(() => Object.assign(process.env, build));

/** Returns the configuration that a newly started build reads. */
function startWith(production: boolean, stored?: string) {
  const settings = (version: string) => ({ version, common: { baseUrl: `https://${version}` } });
  process.env.EXPO_PUBLIC_PRODUCTION = String(production);
  process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify(
    production ? { production: settings('3') } : { qa: settings('1'), stg: settings('2'), production: settings('3') },
  );
  localStorage.clear();
  if (stored) localStorage.setItem('runtime-environment', stored);
  // The settings are parsed while their module loads, and finished configurations stay in a map.
  // Without this reset, a later case would get the values of an earlier one.
  jest.resetModules();
  return (require('./environment') as typeof Environment).getConfig();
}

// The version and the URL reveal the deployment used: "prd-test" leads to "stg" and so to "2", but
// a production build ignores the stored name and gives "3".
test.each([
  { production: false, env: 'development', version: '1' },
  { production: false, stored: 'qa', env: 'qa', version: '1' },
  { production: false, stored: 'prd-test', env: 'prd-test', version: '2' },
  { production: false, stored: 'production', env: 'production', version: '3' },
  { production: true, env: 'production', version: '3' },
  { production: true, stored: 'prd-test', env: 'production', version: '3' },
])('production build $production, stored $stored: $env', ({ production, stored, env, version }) => {
  expect(startWith(production, stored)).toMatchObject({
    env,
    production,
    version,
    ludmer: { platform: 'android', version },
    common: { baseUrl: `https://${version}` },
  });
});
