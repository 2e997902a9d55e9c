import { md5 } from 'js-md5';

export type FssParameters = Record<string, unknown>;

/** Returns values that are sent as headers and are also part of the signature. */
const generateBaseConfig = (appName: string) => ({
  'app-name': appName,
  timestamp: String(Date.now()),
  nonce: Math.random().toString(36).slice(2),
});

/** Signs a request: MD5 of the secret, the handler's name and the sorted "name=value" pairs, joined by "&". */
function generateSign(parameters: FssParameters, appSecret: string, handler: string) {
  const pairs = Object.entries(parameters).map(([name, value]) => `${name}=${value}`);
  return md5(appSecret + handler + pairs.sort().join('&') + appSecret);
}

/** Returns the headers that authenticate the application, including the signature. */
export function signedHeaders(
  parameters: FssParameters,
  { appName, appSecret, handler }: { appName: string; appSecret: string; handler: string },
): Record<string, string> {
  const base = generateBaseConfig(appName);
  return { sign: generateSign({ ...parameters, ...base }, appSecret, handler), ...base };
}
