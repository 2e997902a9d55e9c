const DIGITS_OF_TEN_THOUSAND = 4;

/** From ten thousand yuan on in that unit. The point moves between the digits: a division would change some of them. */
export function orderAmount(yuan?: number) {
  if (yuan === undefined) return '-';
  if (yuan < 10_000) return `${yuan}元`;
  const [whole, fraction = ''] = String(yuan).split('.');
  const moved = whole.slice(-DIGITS_OF_TEN_THOUSAND) + fraction;
  return `${`${whole.slice(0, -DIGITS_OF_TEN_THOUSAND)}.${moved}`.replace(/\.?0+$/, '')}万元`;
}
