/** What an advertisement's address tells of it. The first parameter belongs to the picture. */
export function getAdParams(address: string): Record<string, string | undefined> {
  const pairs = address
    .split('&')
    .slice(1)
    .map(pair => pair.split('='));
  return Object.fromEntries(pairs.map(([key, value]) => [key, value]));
}
