const smallestGap = 5;
/** Subtracted from each gap, so that rounding errors don't push the last tile of a row to the next row. */
const slack = 1.5;

export type Columns = { count: number; gap: number };

/**
 * Returns the number of tiles per row and the gap between them. If not even one tile fits, keeps the number from
 * `last`.
 */
export function getTileLayout(boxWidth: number, itemWidth: number, last: Columns): Columns {
  const most = Math.floor(boxWidth / itemWidth);
  for (let count = most; count > 1; count--) {
    const gap = Math.floor((boxWidth - count * itemWidth) / (count - 1));
    if (gap >= smallestGap) return { count, gap: gap - slack };
  }
  return { count: most > 0 ? 1 : last.count, gap: -slack };
}
