/**
 * Accepts HTTP and HTTPS URLs; text that `URL` can't parse throws and counts as invalid.
 */
export function verifyUrlValid(text?: string) {
  try {
    return ['http:', 'https:'].includes(new URL(text ?? '').protocol);
  } catch {
    return false;
  }
}
