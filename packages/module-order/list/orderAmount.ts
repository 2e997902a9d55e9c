const DIGITS_OF_TEN_THOUSAND = 4;

/**
 * Formats an amount in yuan, using units of 10,000 (万) for large amounts. Moves the decimal point within the string,
 * because dividing the number could cause rounding errors.
 */
export function orderAmount(yuan?: number) {
  if (yuan === undefined) return '-';
  if (yuan < 10_000) return `${yuan}元`;
  const [whole, fraction = ''] = String(yuan).split('.');
  const moved = whole.slice(-DIGITS_OF_TEN_THOUSAND) + fraction;
  return `${`${whole.slice(0, -DIGITS_OF_TEN_THOUSAND)}.${moved}`.replace(/\.?0+$/, '')}万元`;
}
