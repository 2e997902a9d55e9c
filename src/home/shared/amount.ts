/** An amount in ten-thousands of yuan, its digits in groups of three. */
export function convertAmount(amount: number) {
  const [whole, fraction] = String(amount).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return `${fraction ? `${grouped}.${fraction}` : grouped}万元`;
}
