export function decodePath(path: string) {
  try {
    return decodeURIComponent(path);
  } catch {
    // A name with a "%" of its own, such as "50%.pdf".
    return path;
  }
}

/** The plain path of a "file://" address. Percent-encoded or not, an address names the same file. */
export const toPlainPath = (path: string) =>
  decodePath(path.replace(/^file:\/\//, '').replace(/(?<=^\/|[^/])\/+$/, ''));

export const parentOf = (path: string) => path.slice(0, path.lastIndexOf('/'));

export const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/**
 * A web address with all encoded that may not stand in one, as a browser does it. What is encoded already stays. iOS 16
 * would encode that and the "#" as well, as soon as anything else needs it.
 */
export function encodeAddress(address: string) {
  const whole = address.trim().replace(/\p{Surrogate}/gu, '\ufffd');
  const [, origin = '', rest = ''] = whole.match(/^(\w+:\/\/[^/?#]*)?(.*)$/s) ?? [];
  return origin + rest.replace(/%(?![\da-f]{2})|[^\w\-.~:/?#@!$&'()*+,;=%]+/gi, encodeURIComponent);
}
