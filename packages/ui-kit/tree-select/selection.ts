/*
 * Turns presses on tree entries into a new selection, reduces a selection to the result for the
 * caller and rebuilds a selection from such a result. The tree has to come from `parseInitData`,
 * because these steps rely on `parentCode` and on the "all" entry at the top of larger categories.
 * In "multiple" mode a complete category is held as its separate entries, in "single" mode as its
 * "all" entry. The functions keep no state and don't change their input.
 */
import {
  type CategorySelection,
  CheckedType,
  deduplicateNodesByCode,
  isSelectAllEntry,
  type SelectedEntry,
  SelectType,
  type TreeNode,
} from './tree';

/**
 * Includes categories without entries, since `toggleTreeSelectEntry` ignores a press if it finds
 * no item for the category.
 */
export const createEmptySelection = (tree: readonly TreeNode[]): CategorySelection[] =>
  tree.map(({ code, name }) => ({ code, name, selectArray: [] }));

const isWholeCategory = (entry: TreeNode, type: `${SelectType}`) =>
  type === SelectType.MULTIPLE && isSelectAllEntry(entry);

/** Returns a function that checks whether an entry of a category is shown as selected. */
export function createIsSelected(selectArray: readonly TreeNode[], type: `${SelectType}`) {
  const codes = new Set(selectArray.map(({ code }) => code));
  // The "all" entry isn't counted among its own children: with three entries, it is shown as
  // selected at a length of 3.
  return (entry: TreeNode) =>
    isWholeCategory(entry, type) ? selectArray.length === entry.children?.length : codes.has(entry.code);
}

type ToggleRules = {
  type: `${SelectType}`;
  /** Whether each new selection clears all others. */
  clean: boolean;
};

/** Returns the selection after a press on an entry. */
export function toggleTreeSelectEntry(selection: readonly CategorySelection[], entry: TreeNode, rules: ToggleRules) {
  const own = selection.find(({ code }) => code === entry.parentCode);
  if (!own || entry.disable) return selection;

  const isSelected = createIsSelected(own.selectArray, rules.type)(entry);
  // Deselecting an entry leaves the other categories as they are, even with `clean`.
  const clearsOthers = rules.clean && !isSelected && !isWholeCategory(entry, rules.type);
  return selection.map(category => {
    if (category === own) return { ...own, selectArray: toggle(own.selectArray, entry, isSelected, rules) };
    return clearsOthers ? { ...category, selectArray: [] } : category;
  });
}

function toggle(selected: readonly TreeNode[], entry: TreeNode, isSelected: boolean, { type, clean }: ToggleRules) {
  // Replaces a partial selection by all entries, including disabled ones, which
  // `getTreeSelectionResult` drops later.
  if (isWholeCategory(entry, type)) return isSelected ? [] : (entry.children ?? []);
  if (isSelected) return selected.filter(({ code }) => code !== entry.code);
  // With [a] selected, pressing b gives [b] here, but [a, b] in "multiple" mode without `clean`.
  if (clean || (type === SelectType.SINGLE && selected.length === 1)) return [entry];
  return [...selected, entry];
}

/**
 * Returns the selection as it is reported to the caller, without disabled entries. In "multiple" mode, a completely
 * selected category is reported as one item.
 */
export function getTreeSelectionResult(
  tree: readonly TreeNode[],
  selection: readonly CategorySelection[],
  type: `${SelectType}`,
): SelectedEntry[] {
  const disabledCodes = new Set(
    tree.flatMap(category => (category.children?.length ? category.children : [category])).flatMap(getDisabledCode),
  );
  const selected = selection.map(category => ({
    category,
    entries: category.selectArray.filter(({ code }) => !disabledCodes.has(code)),
  }));
  // Returns before the deduplication below, which would merge the "all" entries of different
  // categories into one.
  if (type === SelectType.SINGLE) return selected.flatMap(({ entries }) => entries.map(pickSingle));

  const sizes = new Map(tree.map(({ code, children = [] }) => [code, children.length]));
  const grouped = selected.flatMap(({ category, entries }): SelectedEntry[] => {
    // The size includes the "all" entry: with a, b and c selected, 3 + 1 equals the 4 children. A
    // disabled entry is missing from `entries`, so its category is reported entry by entry.
    const isWhole = entries.length > 1 && entries.length + 1 === sizes.get(category.code);
    return isWhole ? [{ ...pick(category), children: entries.map(pick) }] : entries.map(pick);
  });
  return deduplicateNodesByCode(grouped);
}

const getDisabledCode = ({ code, disable }: TreeNode) => (disable ? code : []);
const pick = ({ code, name }: { code: string; name: string }) => ({ code, name });
const pickSingle = (entry: TreeNode) =>
  isSelectAllEntry(entry) ? { ...pick(entry), parentCode: entry.parentCode } : pick(entry);

/**
 * A `currentKey` of "all" means that there is no category to open; `useTreeSelection` then ignores
 * `result` and starts with an empty selection.
 */
type Restored = { result: CategorySelection[]; currentKey: string };
type RestoreArgs = [defaultValue: readonly SelectedEntry[], tree: readonly TreeNode[], type: `${SelectType}`];

/** Restores an earlier result: finds its entries in the tree from `parseInitData`, and the category to open. */
export function parseDefaultData(...args: RestoreArgs): Restored {
  try {
    return restore(...args);
  } catch {
    // Starts without a selection, since the caller may have stored an invalid result.
    return { result: [], currentKey: CheckedType.ALL_CHECKED };
  }
}

function restore(...[defaultValue, tree, type]: RestoreArgs): Restored {
  const categories = new Map(tree.map(category => [category.code, category]));
  const entries = new Map<string, TreeNode>();
  for (const entry of tree.flatMap(({ children = [] }) => children)) {
    if (!entries.has(entry.code)) entries.set(entry.code, entry);
  }

  const found = new Map<TreeNode, TreeNode[]>();
  for (const { code, parentCode } of defaultValue) {
    // The "全部" entries of all categories have the same code.
    const whole = categories.get((isSelectAllEntry({ code }) && parentCode) || code);
    const entry = entries.get(code);
    const category = whole ?? categories.get(entry?.parentCode ?? '');
    if (!category) continue;
    const added = whole ? (whole.children ?? []).filter(child => !isSelectAllEntry(child)) : entry ? [entry] : [];
    found.set(category, deduplicateNodesByCode([...(found.get(category) ?? []), ...added]));
  }

  return {
    result: tree.map(category => {
      const selected = found.get(category) ?? [];
      const { code, name, children = [] } = category;
      // For the children [all, a, b], selecting a and b gives 2 === 3 - 1 and is stored as [all].
      // Without the check for > 0, a category with the single entry a would count as whole while
      // nothing is selected, since 0 === 1 - 1.
      const isWhole = type === SelectType.SINGLE && selected.length > 0 && selected.length === children.length - 1;
      return { code, name, selectArray: isWhole ? children.slice(0, 1) : selected };
    }),
    currentKey: [...found.keys()].find(({ disable }) => !disable)?.code ?? CheckedType.ALL_CHECKED,
  };
}
