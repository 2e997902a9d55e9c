/** An amount in ten-thousands of yuan, its digits in groups of three. */
export function convertAmount(amount: number) {
  // Divided yuan may trail off: 990395613.2 / 10000 is 99039.56132000001.
  const [whole, fraction] = String(Number(amount.toPrecision(15))).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return `${fraction ? `${grouped}.${fraction}` : grouped}万元`;
}
