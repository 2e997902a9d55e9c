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

/** A copy, by way of JSON, whose member names at every depth begin with an upper case letter (mode 1) or a lower case one. */
export function jsonKeysToCase(value: unknown, mode: number): unknown {
  if (typeof value !== 'object' || value === null) return value;
  const changed = (name: string) =>
    name.replace(/^./u, first => (mode === 1 ? first.toUpperCase() : first.toLowerCase()));
  return JSON.parse(JSON.stringify(value), (_, member) =>
    typeof member === 'object' && member !== null && !Array.isArray(member)
      ? Object.fromEntries(Object.entries(member).map(([name, inner]) => [changed(name), inner]))
      : member,
  );
}
