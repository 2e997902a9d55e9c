import { useState } from 'react';
import { createEmptySelection, getTreeSelectionResult, parseDefaultData, toggleTreeSelectEntry } from './selection';
import {
  type CategorySelection,
  CheckedType,
  parseInitData,
  type SelectedEntry,
  SelectType,
  type TreeNode,
} from './tree';

export type TreeSelectionProps = {
  data?: readonly TreeNode[];
  /** Initial selection, in the format of an earlier result. */
  defaultValue?: readonly SelectedEntry[];
  /** Whether a new `defaultValue` resets the selection. A new `data` or `type` always does. */
  followDefaultValue?: boolean;
  /** Allows one selected entry per category ("single") or any number. */
  type?: `${SelectType}`;
  /** Clears all other selections on each new one, so that "single" allows only one entry in total. */
  clean?: boolean;
  /** Shows the number of selected entries on each tab. */
  showCount?: boolean;
  /** Called with each pressed entry before the selection changes, even if the entry is disabled. */
  onChange?: (entry: TreeNode) => void;
};

const emptyList: [] = [];
const noCategory: Partial<TreeNode> = {};

export function useTreeSelection({
  data = emptyList,
  defaultValue = emptyList,
  followDefaultValue = true,
  type = SelectType.SINGLE,
  clean = false,
  showCount = false,
  onChange,
}: TreeSelectionProps) {
  const [initialProps, setInitialProps] = useState<{ data: unknown; type: string; defaultValue: unknown }>();
  const [dataSource, setDataSource] = useState<readonly TreeNode[]>([]);
  const [allSelect, setAllSelect] = useState<readonly CategorySelection[]>([]);
  const [currentKey, setCurrentKey] = useState<string>(CheckedType.ALL_CHECKED);

  const isOutdated =
    initialProps?.data !== data ||
    initialProps.type !== type ||
    (followDefaultValue && initialProps.defaultValue !== defaultValue);
  if (isOutdated) {
    const tree = parseInitData(data);
    const restored = parseDefaultData(defaultValue, tree, type);
    const isRestored = restored.currentKey !== CheckedType.ALL_CHECKED;
    setInitialProps({ data, type, defaultValue });
    setDataSource(tree);
    setAllSelect(isRestored ? restored.result : createEmptySelection(tree));
    if (isRestored) setCurrentKey(restored.currentKey);
  }

  const selectedByCategory = new Map(allSelect.map(category => [category.code, category.selectArray]));
  const tabs = dataSource.map(({ code, name, disable = false }) => {
    const counted = showCount && !disable ? selectedByCategory.get(code)?.filter(entry => !entry.disable) : undefined;
    return { key: code, title: name, disable, count: counted?.length ?? 0 };
  });

  function handleEntry(entry: TreeNode) {
    onChange?.(entry);
    setAllSelect(current => toggleTreeSelectEntry(current, entry, { type, clean }));
  }

  return {
    type,
    dataSource,
    allSelect,
    currentKey,
    /** Current category, or an empty object if none is open. */
    currentSelect: dataSource.find(({ code }) => code === currentKey) ?? noCategory,
    /** Selected entries of the current category. */
    currentSelected: selectedByCategory.get(currentKey) ?? emptyList,
    tabs,
    setDataSource,
    setAllSelect,
    setCurrentKey,
    /** Opens a category. */
    handleTabs: setCurrentKey,
    handleEntry,
    /** Returns the current selection in the format that is passed to `onConfirm`. */
    handleConfirm: () => getTreeSelectionResult(dataSource, allSelect, type),
    onChange,
  };
}

export type TreeSelection = ReturnType<typeof useTreeSelection>;
