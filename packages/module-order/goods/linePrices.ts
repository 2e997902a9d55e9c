import type { OrderGoodsLine } from '../records';

export type GoodsLineFigures = {
  excludeTaxPrice: number;
  taxTotalPrice: number;
  excludeTaxTotalPrice: number;
  taxAmount: number;
};

/** Rounds like the order service, in floating point: 1.005 becomes 1. Returns 0 for a value that isn't a number. */
const roundTo = (scale: number) => (value?: number) => Math.round(Number(value) * scale) / scale || 0;

export const save2Digits = roundTo(100);
export const save4Digits = roundTo(10_000);

/** Calculates the prices of an order's item. Each step continues with the rounded result of the previous step. */
export function calculateRoundedLinePrices({ unitPrice = 0, quantity = 0, taxRate }: OrderGoodsLine): GoodsLineFigures {
  const taxTotalPrice = save2Digits(unitPrice * quantity);
  if (taxRate === undefined) return withoutTaxRate(taxTotalPrice);
  const excludeTaxPrice = save4Digits(unitPrice / (1 + taxRate));
  const excludeTaxTotalPrice = save2Digits(excludeTaxPrice * quantity);
  const taxAmount = save2Digits(taxTotalPrice - excludeTaxTotalPrice);
  return { excludeTaxPrice, taxTotalPrice, excludeTaxTotalPrice, taxAmount };
}

/**
 * Calculates the prices of an order's item and rounds only the final results. These can differ by a few cents from the
 * results of `calculateRoundedLinePrices`.
 */
export function calculateExactLinePrices({ unitPrice = 0, quantity = 0, taxRate }: OrderGoodsLine): GoodsLineFigures {
  const total = unitPrice * quantity;
  if (taxRate === undefined) return withoutTaxRate(save2Digits(total));
  const excludeTaxPrice = unitPrice / (1 + taxRate);
  return {
    excludeTaxPrice: save4Digits(excludeTaxPrice),
    taxTotalPrice: save2Digits(total),
    excludeTaxTotalPrice: save2Digits(excludeTaxPrice * quantity),
    taxAmount: save2Digits(total - excludeTaxPrice * quantity),
  };
}

const withoutTaxRate = (taxTotalPrice: number) => ({
  excludeTaxPrice: 0,
  taxTotalPrice,
  excludeTaxTotalPrice: 0,
  taxAmount: 0,
});
