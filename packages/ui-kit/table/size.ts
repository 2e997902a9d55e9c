import type { DimensionValue } from 'react-native';

/** Points, the same as text, or a percentage. */
export type Size = number | string;

export const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** 0 and what is no size leave the size open. */
export function toDimension(size: Size | undefined): DimensionValue | undefined {
  if (typeof size === 'string' && size.endsWith('%')) return size as `${number}%`;
  return Number(size) || undefined;
}

/** Undefined where the row is as wide as its cells make it. */
export function getRowWidth(widths: readonly Size[]): number | undefined {
  if (widths.some(width => typeof width === 'string' && width.includes('%'))) return undefined;
  return sum(widths.map(Number)) || undefined;
}
