/** The number with at most so many decimals, without trailing zeros. */
export function formatNumber(value: unknown, places: number): string {
  const number = Number(Number(value).toFixed(places));
  return Number.isNaN(number) ? '' : String(number);
}

export function fitsPlaces(text: string, places: number): boolean {
  const [, decimals] = text.split('.');
  return decimals === undefined || (places > 0 && decimals.length <= places);
}

/** Texts that are no numbers count as the same. */
export function isSameNumber(one: unknown, other: unknown): boolean {
  // Adding 0 makes 0 of -0.
  return Object.is(Number(one) + 0, Number(other) + 0);
}
