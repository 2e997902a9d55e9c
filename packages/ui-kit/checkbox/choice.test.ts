/*
 * Each row lists the chosen positions, the pressed position, `single`, `max` and the expected
 * list, which is compared by content and order, not by identity.
 */
import { choose } from './choice';

test.each([
  ['a single choice moves', [1], 2, true, 0, [2]],
  ['a single choice is never cleared', [1], 1, true, 0, [1]],
  ['picks stay in their order', [2], 0, false, 0, [2, 0]],
  ['a second press clears', [2, 0], 2, false, 0, [0]],
  ['a full group takes no more', [0, 1], 2, false, 2, [0, 1]],
  ['a full group can be cleared', [0, 1], 0, false, 2, [1]],
])('%s', (_, chosen, position, single, max, expected) => {
  expect(choose(chosen, position, single, max)).toEqual(expected);
});
