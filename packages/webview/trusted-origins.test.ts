/*
 * Builds the trusted origins from a sample configuration and checks addresses against them. Whole
 * origins are compared, so a trusted host that merely appears somewhere in an address doesn't
 * count.
 */
import { getOrigin, getTrustedOrigins } from './trusted-origins';

/**
 * `timeout` and `apikey` must drop out of the list, as a number and a text without a host have no
 * origin. `ipInformationUrl` isn't among the fields that are read.
 */
const config = {
  common: { baseUrl: 'https://api.own.example/gateway', timeout: 20000, apikey: 'https' },
  portalUrl: 'https://portal.own.example',
  ipInformationUrl: 'https://outside.example',
  webHosts: ['https://pages.own.example', 'http://pages.own.example:8080/app'],
};
const origins = getTrustedOrigins(config);

test.each([
  ['https://api.own.example/any?a=b', true],
  ['HTTPS://API.own.example:443', true],
  ['http://pages.own.example:8080#top', true],
  ['https://portal.own.example/tenders', true],
  ['https://outside.example', false],
  ['http://api.own.example/gateway', false],
  ['https://api.own.example:444', false],
  ['http://pages.own.example', false],
  ['https://api.own.example.bad.example', false],
  ['https://api.own.example@bad.example', false],
  ['https://api.own.example:x@bad.example', false],
  ['https://api.own.example\\@bad.example', false],
  ['https://bad.example/?https://api.own.example', false],
  ['//api.own.example', false],
  ['', false],
])('%s is trusted: %s', (address, trusted) => {
  expect(origins.includes(getOrigin(address) ?? '')).toBe(trusted);
});

test('trusts no unencrypted pages in a production build', () => {
  jest.replaceProperty(process.env, 'EXPO_PUBLIC_PRODUCTION', 'true');
  // The default port is written out because `getOrigin` adds it. The order is that of `common`,
  // the single URLs, then `webHosts`.
  const hosts = ['api', 'portal', 'pages'].map(name => `https://${name}.own.example:443`);
  expect(getTrustedOrigins(config)).toEqual(hosts);
});
