export function decodePath(path: string) {
  try {
    return decodeURIComponent(path);
  } catch {
    // The path isn't encoded. Its name contains a "%", such as "50%.pdf".
    return path;
  }
}

/** Converts a "file://" URL to a plain path. The URL may be percent-encoded or not. */
export const toPlainPath = (path: string) =>
  decodePath(path.replace(/^file:\/\//, '').replace(/(?<=^\/|[^/])\/+$/, ''));

export const getParentDirectory = (path: string) => path.slice(0, path.lastIndexOf('/'));

export const getFileName = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/**
 * Percent-encodes characters that are invalid in a URL, as a browser does, and keeps existing escapes. Without this,
 * iOS 16 would encode the existing escapes and the "#" again.
 */
export function encodeUrl(address: string) {
  const whole = address.trim().replace(/\p{Surrogate}/gu, '\ufffd');
  const [, origin = '', rest = ''] = whole.match(/^(\w+:\/\/[^/?#]*)?(.*)$/s) ?? [];
  return origin + rest.replace(/%(?![\da-f]{2})|[^\w\-.~:/?#@!$&'()*+,;=%]+/gi, encodeURIComponent);
}
