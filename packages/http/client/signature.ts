import { md5 } from 'js-md5';

export type SigningKeys = { token: string; secretKey: string };

type Params = Record<string, unknown>;

/** Adds the signature that the configuration service checks. A `sign` or `token` from the caller is kept. */
export function signParams(params: Params, keys: SigningKeys): Params {
  const token = params.token ?? keys.token;
  if (params.sign !== undefined) return { ...params, token };
  const timestamp = Date.now();
  const sign = md5(keys.token + keys.secretKey + timestamp + formatCanonicalQuery(params));
  return { ...params, token, sign, timestamp };
}

/** Formats the parameters in alphabetical order: { b: 2, a: 1, c: undefined } becomes a=1&b=2 */
export function formatCanonicalQuery(params: Params) {
  return Object.keys(params)
    .filter(name => params[name] !== undefined)
    .sort()
    .map(name => `${name}=${params[name]}`)
    .join('&');
}
