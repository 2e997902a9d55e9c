import { md5 } from 'js-md5';

export type FssParameters = Record<string, unknown>;

/** Returns values that identify a request. They are sent as headers and are also part of the signature. */
const generateBaseConfig = (appName: string) => ({
  'app-name': appName,
  timestamp: String(Date.now()),
  nonce: Math.random().toString(36).slice(2),
});

/**
 * Signs a request with the MD5 hash of its parameters, sorted and joined as in a query string, with the secret at both
 * ends.
 */
function generateSign(parameters: FssParameters, appSecret: string, handler: string) {
  const pairs = Object.entries(parameters).map(([name, value]) => `${name}=${value}`);
  return md5(appSecret + handler + pairs.sort().join('&') + appSecret);
}

/** Returns the headers that authenticate a request, including its signature. */
export function createSignedHeaders(
  parameters: FssParameters,
  { appName, appSecret, handler }: { appName: string; appSecret: string; handler: string },
): Record<string, string> {
  const base = generateBaseConfig(appName);
  return { sign: generateSign({ ...parameters, ...base }, appSecret, handler), ...base };
}
