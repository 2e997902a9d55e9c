/*
 * Checks the zoom arithmetic on a picture that is wider in shape than its frame, comparing scale
 * and offset after one change.
 */
import { getPictureTransformAfterGesture, initialZoom } from './zoom';

const frame = { width: 400, height: 800 };
/** Picture that fills the frame's width and leaves 250 px free above and below. */
const wide = { width: 800, height: 600 };

// In the drag case, scale 2 shows the picture at 800 × 600. So x stops at (800 - 400) / 2 = 200,
// while y stays 0 because 600 is less than the frame's 800.
test.each([
  ['is enlarged around its center', initialZoom, { factor: 2 }, { scale: 2, x: 0, y: 0 }],
  [
    'keeps the point between the fingers in place',
    initialZoom,
    { factor: 3, focus: { x: 100, y: 0 } },
    { scale: 3, x: -200, y: 0 },
  ],
  [
    'stops at its own edge when it is dragged',
    { scale: 2, x: 0, y: 0 },
    { dx: 500, dy: 500 },
    { scale: 2, x: 200, y: 0 },
  ],
  ['is enlarged four times at most', { scale: 3, x: 0, y: 0 }, { factor: 5 }, { scale: 4, x: 0, y: 0 }],
  ['returns to its original position when it is zoomed out', { scale: 2, x: 200, y: 0 }, { factor: 0.1 }, initialZoom],
])('a picture %s', (_, zoom, change, result) => {
  const { scale, x, y } = getPictureTransformAfterGesture(zoom, change, frame, wide);
  // Adding 0 turns -0 into 0, which `toEqual` treats as different values.
  expect({ scale, x: x + 0, y: y + 0 }).toEqual(result);
});
