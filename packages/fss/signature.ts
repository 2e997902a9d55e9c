import { md5 } from 'js-md5';

export type FssParameters = Record<string, unknown>;

/** What every request both signs and sends in its headers. */
const generateBaseConfig = (appName: string) => ({
  'app-name': appName,
  timestamp: String(Date.now()),
  nonce: Math.random().toString(36).slice(2),
});

/** Parameters sort as "name=value", joined by "&"; the handler and the secret keep a signature from other uses. */
function generateSign(parameters: FssParameters, appSecret: string, handler: string) {
  const pairs = Object.entries(parameters).map(([name, value]) => `${name}=${value}`);
  return md5(appSecret + handler + pairs.sort().join('&') + appSecret);
}

/** The headers by which the service knows the application behind a request. */
export function signedHeaders(
  parameters: FssParameters,
  { appName, appSecret, handler }: { appName: string; appSecret: string; handler: string },
): Record<string, string> {
  const base = generateBaseConfig(appName);
  return { sign: generateSign({ ...parameters, ...base }, appSecret, handler), ...base };
}
