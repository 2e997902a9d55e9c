/*
 * Covers single and multiple selection with and without a maximum; the first column names the
 * case, and `toEqual` compares the indexes including their order.
 */
import { getNextSelection } from './getNextSelection';

test.each([
  ['replaces a single selection', [1], 2, true, 0, [2]],
  ['never clears a single selection', [1], 1, true, 0, [1]],
  ['keeps the order of selection', [2], 0, false, 0, [2, 0]],
  ['deselects on a second press', [2, 0], 2, false, 0, [0]],
  ['selects nothing beyond the maximum', [0, 1], 2, false, 2, [0, 1]],
  ['can deselect at the maximum', [0, 1], 0, false, 2, [1]],
])('%s', (_, selected, pressed, single, max, expected) => {
  expect(getNextSelection(selected, pressed, single, max)).toEqual(expected);
});
