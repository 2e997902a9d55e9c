const smallestGap = 5;
/** Taken off each gap, so that rounding never pushes the last tile of a row into the next one. */
const slack = 1.5;

export type Columns = { count: number; gap: number };

/** How many tiles stand side by side in a box, and how far apart; `last` stays where not even one fits. */
export function fitColumns(boxWidth: number, itemWidth: number, last: Columns): Columns {
  const most = Math.floor(boxWidth / itemWidth);
  for (let count = most; count > 1; count--) {
    const gap = Math.floor((boxWidth - count * itemWidth) / (count - 1));
    if (gap >= smallestGap) return { count, gap: gap - slack };
  }
  return { count: most > 0 ? 1 : last.count, gap: -slack };
}
