/**
 * Returns an Error as the same object and wraps other values as text.
 */
export function toError(failure: unknown): Error {
  return failure instanceof Error ? failure : new Error(String(failure));
}
