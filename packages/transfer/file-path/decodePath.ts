export function decodePath(path: string) {
  try {
    return decodeURIComponent(path);
  } catch {
    // A name with a "%" of its own, such as "50%.pdf".
    return path;
  }
}
