type Parameters = Record<string, unknown>;

/**
 * The address with its parameters. They go in unencoded, as the platform's pages expect them: their callers have encoded
 * what needs it.
 */
export function pageAddress(url: string, parameters?: Parameters) {
  if (!parameters) return url;
  const pairs = Object.entries(parameters).map(([name, value]) => `${name}=${value}&`);
  return `${url}?${pairs.join('')}`;
}

export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);
