type Parameters = Record<string, unknown>;

/**
 * Appends the parameters to the URL. Doesn't encode them, because the platform's pages expect them as they are and the
 * callers encode them where necessary.
 */
export function appendUnencodedParameters(url: string, parameters?: Parameters) {
  if (!parameters) return url;
  const pairs = Object.entries(parameters).map(([name, value]) => `${name}=${value}&`);
  return `${url}?${pairs.join('')}`;
}

export const isHttpUrl = (url: string) => /^https?:\/\//i.test(url);
