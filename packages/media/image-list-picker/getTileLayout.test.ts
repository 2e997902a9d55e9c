import { getTileLayout } from './getTileLayout';

const last = { count: 5, gap: 3 };

test.each([
  { box: 345, tile: 79, count: 4, gap: 7.5 },
  // Five tiles would fit, but the gaps would be too small.
  { box: 400, tile: 79, count: 4, gap: 26.5 },
  { box: 358, tile: 358, count: 1, gap: -1.5 },
  { box: 0, tile: 79, count: 5, gap: -1.5 },
])('fitColumns fits $count tiles of $tile px into a width of $box px', ({ box, tile, count, gap }) => {
  expect(getTileLayout(box, tile, last)).toEqual({ count, gap });
});
