/**
 * Checks only the format, 15 digits or 17 digits plus a digit or X, not the check digit.
 */
export function verifyIDCardNumber(text?: string) {
  return !!text && /^(\d{15}|\d{17}[\dXx])$/.test(text);
}
