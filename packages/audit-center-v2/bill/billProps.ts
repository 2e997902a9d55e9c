import type { AppConfig } from '@pelloq/application';

const codes: Record<string, string> = { development: 'qa', 'prd-test': 'stg', production: 'prd' };

/** What pages call an environment. */
export const pageEnvironment = (environment: string) => (environment ? codes[environment] : 'prd');

type Host = { config: Pick<AppConfig, 'auditUrl' | 'oss' | 'lowCodeUrls'>; environment: string };

/** What a bill's page is told; `customProps` is the JSON text of a record and wins over the rest. */
export const billProps = ({ config, environment }: Host, customProps?: string): Record<string, unknown> => ({
  url: config.auditUrl.replace(/\/$/, ''),
  env: pageEnvironment(environment),
  oss: config.oss,
  ...config.lowCodeUrls,
  ...(customProps && JSON.parse(customProps)),
});
