import type { AppConfig } from '@pelloq/application';

const environmentNames: Record<string, string> = { development: 'qa', 'prd-test': 'stg', production: 'prd' };

/** Returns the name that low-code pages use for the app's environment. */
export const toLowCodeEnvironmentName = (environment: string) => (environment ? environmentNames[environment] : 'prd');

type Host = { config: Pick<AppConfig, 'auditUrl' | 'oss' | 'lowCodeUrls'>; environment: string };

/**
 * Returns the props of the low-code page that displays an approval's document (bill). `customProps` is a JSON string of
 * an object and overrides the other props.
 */
export const getApprovalDocumentPageProps = (
  { config, environment }: Host,
  customProps?: string,
): Record<string, unknown> => ({
  url: config.auditUrl.replace(/\/$/, ''),
  env: toLowCodeEnvironmentName(environment),
  oss: config.oss,
  ...config.lowCodeUrls,
  ...(customProps && JSON.parse(customProps)),
});
