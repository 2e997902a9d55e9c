export const TrackEnv = { development: 0, productionTest: 1, production: 2 } as const;
export type TrackEnv = (typeof TrackEnv)[keyof typeof TrackEnv];

export type TrackEndpoint = { url: string; httpHeader: Record<string, string>; userType: string };

const names = ['qa', 'stg', 'prd'] as const;
const texts: Record<string, TrackEnv> = {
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
  /** Whatever is not known counts as production. */
  getEnv: (text: string): TrackEnv => (Object.hasOwn(texts, text) ? texts[text] : TrackEnv.production),

  getConfig: (env: TrackEnv, gateways: Record<string, string>): TrackEndpoint => ({
    url: gateways[names[env] ?? 'prd'] + path,
    // Not the usual "text/plain": the service asks for it this way round.
    httpHeader: { 'Content-Type': 'plain/text' },
    userType: 'systemUser',
  }),
};

export const getEnv = (text: string) => names[TrackEndpoints.getEnv(text)];
