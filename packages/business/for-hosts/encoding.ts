/** The cookie text with one more pair; a name that it holds already is added again only by `force`. */
export function appendCookie(cookies: string | undefined, name: string, value: string, force = false) {
  if (!cookies) return `${name}=${value}`;
  return force || !cookies.includes(`${name}=`) ? `${cookies}; ${name}=${value}` : cookies;
}

/** The pairs after the first "&" of an advertisement's address, as they stand. */
export function getAdParams(text?: string): Record<string, string | undefined> {
  const pieces = (text ?? '').split('&').slice(1);
  return Object.fromEntries(pieces.map(piece => piece.split('=').slice(0, 2)));
}

/** A copy whose member names, at every depth, begin with an upper case letter (mode 1) or a lower case one. */
export function jsonKeysToCase(value: unknown, mode: number): unknown {
  if (Array.isArray(value)) return value.map(item => jsonKeysToCase(item, mode));
  if (typeof value !== 'object' || value === null) return value;
  const changed = (name: string) => (mode === 1 ? name[0]?.toUpperCase() : name[0]?.toLowerCase()) + name.slice(1);
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [changed(name), jsonKeysToCase(member, mode)]),
  );
}
