type PlatformUrls = {
  common: Record<string, unknown>;
  auditUrl?: string;
  portalUrl?: string;
  migrationAgreementUrl?: string;
  uCenterPage?: string;
  webHosts: string[];
};

/**
 * Origins whose pages are the platform's own and may learn who is signed in. For production none without encryption:
 * whoever stands between could speak in its name.
 */
export function trustedOrigins({ common, webHosts, ...own }: PlatformUrls): string[] {
  const trusted = process.env.EXPO_PUBLIC_PRODUCTION === 'false' ? /^http/ : /^https:/;
  const pages = [own.auditUrl, own.portalUrl, own.migrationAgreementUrl, own.uCenterPage];
  return [...Object.values(common), ...pages, ...webHosts]
    .map(originOf)
    .filter(origin => origin !== undefined)
    .filter(origin => trusted.test(origin));
}

const plainUrl = /^(https?):\/\/([a-z\d.-]+)(?::(\d+))?(?=[/?#]|$)/i;
const defaultPorts: Record<string, string> = { http: '80', https: '443' };

/**
 * Scheme, host and port. Unusual spellings have none, so they are never trusted: a phone's own URL reads
 * "https://good.example\@bad.example" in another way than its web view does.
 */
export function originOf(url: unknown): string | undefined {
  const [, scheme, host, port] = (typeof url === 'string' && plainUrl.exec(url)) || [];
  if (!scheme || !host) return undefined;
  return `${scheme}://${host}:${port ?? defaultPorts[scheme.toLowerCase()]}`.toLowerCase();
}
