/*
 * Checks how presses change the selection in a two-level tree, which result it yields and how a
 * remembered result is restored. `press` turns places such as "1.2" into toggles and returns the
 * result, and `show` prints it as a short string for comparison. The restore cases feed such
 * results back through `parseDefaultData`.
 */
import { createEmptySelection, getTreeSelectionResult, parseDefaultData, toggleTreeSelectEntry } from './selection';
import { parseInitData, type SelectedEntry, SelectType, type TreeNode } from './tree';

const node = (code: string, ...children: TreeNode[]): TreeNode => ({ code, name: `N${code}`, children });
const data = [
  node('1', node('11'), node('12'), node('13')),
  node('2', node('21'), { ...node('22'), disable: true }),
  node('3', node('31')),
];
/**
 * All cases share this tree, so toggling an entry must not modify it.
 */
const tree = parseInitData(data);

const { SINGLE, MULTIPLE } = SelectType;
/**
 * A parent code, if there is one, is printed in front of the entry's own. The codes of a grouped
 * category's children follow in parentheses, as in "1(13,11,12)".
 */
const show = (entries: SelectedEntry[]) =>
  entries
    .map(
      ({ code, parentCode = '', children }) => parentCode + code + (children ? `(${children.map(c => c.code)})` : ''),
    )
    .join(' ');

/** Presses entries, each given as category and index. "1.0" is the "全部" entry of the first category. */
function press(places: string, rules: { type: SelectType; clean?: boolean }) {
  const selection = places.split(' ').reduce(
    (current, place) => {
      // Categories count from 1, but the index is used as it is, because "全部" takes index 0. "2.1"
      // is thus `tree[1].children[1]`, the entry 21.
      const [category, index] = place.split('.').map(Number);
      return toggleTreeSelectEntry(current, tree[category - 1].children?.[index] as TreeNode, {
        clean: false,
        ...rules,
      });
    },
    createEmptySelection(tree) as ReturnType<typeof toggleTreeSelectEntry>,
  );
  return getTreeSelectionResult(tree, selection, rules.type);
}

// In "2.1 1.3 1.1 1.2", the last press completes category 1. Its children keep the order of the
// presses, but the categories follow the tree, so 21 comes last although it was pressed first.
// Category 3 has a single entry and appears as a plain 31, without grouping.
test.each([
  ['replaces a selection only within its category', { type: SINGLE }, '1.1 2.1 1.2', '12 21'],
  ['allows only one selection in total with clean', { type: SINGLE, clean: true }, '1.1 2.1', '21'],
  ['deselects on a second press', { type: SINGLE }, '1.1 1.1', ''],
  ['returns the category code with "全部"', { type: SINGLE }, '1.1 1.0 2.0', '1all 2all'],
  ['keeps the order of selection within a category', { type: MULTIPLE }, '1.2 3.0 1.1', '12 11 31'],
  ['groups the entries of a completely selected category', { type: MULTIPLE }, '2.1 1.3 1.1 1.2', '1(13,11,12) 21'],
  ['selects and deselects a category with "全部"', { type: MULTIPLE }, '1.1 1.0 3.0 1.0', '31'],
  ['excludes a disabled entry, which leaves its category ungrouped', { type: MULTIPLE }, '2.0', '21'],
  ['ignores presses on a disabled entry', { type: MULTIPLE }, '2.2 1.1', '11'],
])('%s', (_, rules, places, expected) => {
  expect(show(press(places, rules))).toBe(expected);
});

test.each([
  ['a multiple selection', MULTIPLE, press('1.0 2.1 3.0', { type: MULTIPLE }), '1(11,12,13) 21 31', '1'],
  ['"全部" of the second category', SINGLE, press('2.0', { type: SINGLE }), '2all', '2'],
  ['a category by its code', SINGLE, [{ code: '1', name: '' }], '1all', '1'],
  ['nothing for unknown codes', MULTIPLE, [{ code: 'x', name: '' }], '', 'all'],
  ['nothing for an invalid value', SINGLE, [null] as never, '', 'all'],
])('restores %s', (_, type, remembered, expected, currentKey) => {
  // The restored selection passes through the same conversion as a pressed one, so both can be
  // compared as strings. The current key is "all" when nothing could be restored.
  const restored = parseDefaultData(remembered, tree, type);
  expect(show(getTreeSelectionResult(tree, restored.result, type))).toBe(expected);
  expect(restored.currentKey).toBe(currentKey);
});
