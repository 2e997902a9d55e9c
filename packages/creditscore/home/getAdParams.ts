/**
 * Parses the advertising parameters of a banner's image URL. Skips the first parameter, which belongs to the image
 * itself.
 */
export function getAdParams(url: string): Record<string, string | undefined> {
  const pairs = url
    .split('&')
    .slice(1)
    .map(pair => pair.split('='));
  return Object.fromEntries(pairs.map(([key, value]) => [key, value]));
}
