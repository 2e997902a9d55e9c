import type { DimensionValue } from 'react-native';

/** Size in points, as a number or a numeric string, or a percentage. */
export type Size = number | string;

export const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** Converts a size to a style value. Returns undefined for 0 and invalid sizes. */
export function toDimensionValue(size: Size | undefined): DimensionValue | undefined {
  if (typeof size === 'string' && size.endsWith('%')) return size as `${number}%`;
  return Number(size) || undefined;
}

/** Returns the total width of a row, or undefined if it contains percentages or invalid widths. */
export function getRowWidth(widths: readonly Size[]): number | undefined {
  if (widths.some(width => typeof width === 'string' && width.includes('%'))) return undefined;
  return sum(widths.map(Number)) || undefined;
}
