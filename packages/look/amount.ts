/** Formats an amount that is given in units of 10,000 yuan, such as "1,234.5万元". */
export function convertAmount(amount: number) {
  // Removes rounding errors: 990395613.2 / 10000 is 99039.56132000001.
  const [whole, fraction] = String(Number(amount.toPrecision(15))).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return `${fraction ? `${grouped}.${fraction}` : grouped}万元`;
}
