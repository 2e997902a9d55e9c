/** Formats a number with at most `places` decimals and without trailing zeros. */
export function formatWithMaxDecimals(value: unknown, places: number): string {
  const number = Number(Number(value).toFixed(places));
  return Number.isNaN(number) ? '' : String(number);
}

export function hasAllowedDecimals(text: string, places: number): boolean {
  const [, decimals] = text.split('.');
  return decimals === undefined || (places > 0 && decimals.length <= places);
}

/** Compares two values as numbers. Values that aren't numbers are equal to each other. */
export function isSameNumber(one: unknown, other: unknown): boolean {
  // Adding 0 turns -0 into 0, since `Object.is` treats them as different.
  return Object.is(Number(one) + 0, Number(other) + 0);
}
