/**
 * Turns an environment name into the URL and headers for uploads. The name becomes a number, which
 * is then the index into `names`: 'pre' gives 1, 1 gives 'stg', and `gateways.stg` is put before
 * the path.
 */
export const TrackEnv = { development: 0, productionTest: 1, production: 2 } as const;
export type TrackEnv = (typeof TrackEnv)[keyof typeof TrackEnv];

export type TrackEndpoint = { url: string; httpHeader: Record<string, string>; userType: string };

/**
 * The order must match the numbers in `TrackEnv`.
 */
const names = ['qa', 'stg', 'prd'] as const;
const environments: Record<string, TrackEnv> = {
  qa: TrackEnv.development,
  development: TrackEnv.development,
  dev: TrackEnv.development,
  stg: TrackEnv.productionTest,
  'prd-test': TrackEnv.productionTest,
  productionTest: TrackEnv.productionTest,
  pre: TrackEnv.productionTest,
};

const path = '/api/infra/trisk/v1/buried-point/logs/add/file-stream';

export const TrackEndpoints = {
  /** Returns the environment for a name. Unknown names count as production. */
  getEnv: (name: string): TrackEnv => (Object.hasOwn(environments, name) ? environments[name] : TrackEnv.production),

  getConfig: (env: TrackEnv, gateways: Record<string, string>): TrackEndpoint => ({
    url: gateways[names[env] ?? 'prd'] + path,
    // Not a typo for "text/plain": the service requires this value.
    httpHeader: { 'Content-Type': 'plain/text' },
    userType: 'systemUser',
  }),
};

/**
 * Reduces aliases to a gateway key. The result can be resolved again without changing: 'pre' gives
 * 'stg', which gives 'stg'.
 */
export const getEnv = (name: string) => names[TrackEndpoints.getEnv(name)];
