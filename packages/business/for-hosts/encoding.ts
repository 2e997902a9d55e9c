/** Adds a name and value to a cookie string. Doesn't add an existing name again, unless `force` is true. */
export function appendCookie(cookies: string | undefined, name: string, value: string, force = false) {
  if (!cookies) return `${name}=${value}`;
  return force || !cookies.includes(`${name}=`) ? `${cookies}; ${name}=${value}` : cookies;
}

/** Returns the parameters after the first "&" of an advertisement's URL, without decoding them. */
export function getAdParams(text?: string): Record<string, string | undefined> {
  const pieces = (text ?? '').split('&').slice(1);
  return Object.fromEntries(pieces.map(piece => piece.split('=').slice(0, 2)));
}

/** Returns a JSON copy in which the first letter of all keys is upper case (mode 1) or lower case (other modes). */
export function jsonKeysToCase(value: unknown, mode: number): unknown {
  if (typeof value !== 'object' || value === null) return value;
  const changeCase = (name: string) =>
    name.replace(/^./u, first => (mode === 1 ? first.toUpperCase() : first.toLowerCase()));
  return JSON.parse(JSON.stringify(value), (_, member) =>
    typeof member === 'object' && member !== null && !Array.isArray(member)
      ? Object.fromEntries(Object.entries(member).map(([name, inner]) => [changeCase(name), inner]))
      : member,
  );
}
