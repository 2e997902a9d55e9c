type PlatformUrls = {
  common: Record<string, unknown>;
  auditUrl?: string;
  portalUrl?: string;
  migrationAgreementUrl?: string;
  uCenterPage?: string;
  webHosts: string[];
};

/**
 * Returns the origins of the platform's own pages and services, which may receive the sign-in token. Production builds
 * only trust HTTPS, since unencrypted pages can be manipulated on the way.
 */
export function getTrustedOrigins({ common, webHosts, ...own }: PlatformUrls): string[] {
  const trusted = process.env.EXPO_PUBLIC_PRODUCTION === 'false' ? /^http/ : /^https:/;
  const pages = [own.auditUrl, own.portalUrl, own.migrationAgreementUrl, own.uCenterPage];
  return [...Object.values(common), ...pages, ...webHosts]
    .map(getOrigin)
    .filter(origin => origin !== undefined)
    .filter(origin => trusted.test(origin));
}

const plainUrl = /^(https?):\/\/([a-z\d.-]+)(?::(\d+))?(?=[/?#]|$)/i;
const defaultPorts: Record<string, string> = { http: '80', https: '443' };

/**
 * Returns the scheme, host and port of a URL. Undefined for unusual notations, so that they are never trusted:
 * phones' `URL` class parses "https://good.example\@bad.example" differently than their web view does.
 */
export function getOrigin(url: unknown): string | undefined {
  const [, scheme, host, port] = (typeof url === 'string' && plainUrl.exec(url)) || [];
  if (!scheme || !host) return undefined;
  return `${scheme}://${host}:${port ?? defaultPorts[scheme.toLowerCase()]}`.toLowerCase();
}
