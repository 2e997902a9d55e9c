export function decodePath(path: string) {
  try {
    return decodeURIComponent(path);
  } catch {
    // A name with a "%" of its own, such as "50%.pdf".
    return path;
  }
}

/** The plain path of a "file://" address. Percent-encoded or not, an address names the same file. */
export const toPlainPath = (path: string) => decodePath(path.replace(/^file:\/\//, '').replace(/(?<=.)\/+$/, ''));

export const parentOf = (path: string) => path.slice(0, path.lastIndexOf('/'));

export const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);
