/** The plain path of a "file://" address. Percent-encoded or not, an address names the same file. */
export function toPlainPath(path: string) {
  const plain = path.replace(/^file:\/\//, '').replace(/(?<=.)\/+$/, '');
  try {
    return decodeURIComponent(plain);
  } catch {
    // A name with a "%" of its own, such as "50%.pdf".
    return plain;
  }
}

export const parentOf = (path: string) => path.slice(0, path.lastIndexOf('/'));

export const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);
