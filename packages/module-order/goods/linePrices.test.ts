/*
 * Runs the same order lines through both ways of pricing them and checks each result, along with
 * the rounding helper, against fixed figures.
 */
import { calculateExactLinePrices, calculateRoundedLinePrices, save2Digits } from './linePrices';

// `toBe` tells -0 from 0, so the third row also proves that the helper's `|| 0` replaces the -0
// from `Math.round`.
test.each([
  [1.005, 1],
  [2.675, 2.68],
  [-0.005, 0],
  [undefined, 0],
])('rounds %s to %s', (value, rounded) => expect(save2Digits(value)).toBe(rounded));

const figures = (excludeTaxPrice: number, taxTotalPrice: number, excludeTaxTotalPrice: number, taxAmount: number) => ({
  excludeTaxPrice,
  taxTotalPrice,
  excludeTaxTotalPrice,
  taxAmount,
});

// In the first line, the rounded 8.8496 * 1000 gives 8849.6, while the unrounded price gives
// 8849.56.
test.each([
  [
    { unitPrice: 10, taxRate: 0.13, quantity: 1000 },
    figures(8.8496, 10_000, 8849.6, 1150.4),
    figures(8.8496, 10_000, 8849.56, 1150.44),
  ],
  [
    { unitPrice: 99.99, taxRate: 0.09, quantity: 3 },
    figures(91.7339, 299.97, 275.2, 24.77),
    figures(91.7339, 299.97, 275.2, 24.77),
  ],
  [{ unitPrice: 10, taxRate: 0, quantity: 2 }, figures(10, 20, 20, 0), figures(10, 20, 20, 0)],
  [{ unitPrice: 10, quantity: 2 }, figures(0, 20, 0, 0), figures(0, 20, 0, 0)],
])('calculates the prices of %j', (line, rounded, exact) => {
  expect(calculateRoundedLinePrices(line)).toEqual(rounded);
  expect(calculateExactLinePrices(line)).toEqual(exact);
});
