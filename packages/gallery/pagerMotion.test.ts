/*
 * Checks that `createPagerMotion` reports exactly one turn, to page 0, when `setUp` narrows an
 * endless range to a single page on either side of the current one.
 */
import { createPagerMotion } from './pagerMotion';

const frame = { width: 358, height: 100 };
const rest = { frame, zoomable: false, ownControls: 0 };

test.each([-1, 2])('a strip that stands at page %i turns to the only picture that is left', page => {
  const onTurn = jest.fn();
  const motion = createPagerMotion(page, onTurn);
  motion.setUp({ ...rest, firstPage: -Infinity, lastPage: Infinity });
  expect(onTurn).not.toHaveBeenCalled();
  motion.setUp({ ...rest, firstPage: 0, lastPage: 0 });
  expect(onTurn.mock.calls).toEqual([[0]]);
});
