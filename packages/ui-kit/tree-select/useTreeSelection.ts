import { useState } from 'react';
import { listSelected, parseDefaultData, selectNothing, toggleEntry } from './selection';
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
  /** A result to start with. */
  defaultValue?: readonly SelectedEntry[];
  /** Whether another `defaultValue` starts the selection anew, as another `data` or `type` does. */
  followDefaultValue?: boolean;
  /** One entry of each category, or any number. */
  type?: `${SelectType}`;
  /** Every new choice clears all others, so that a single choice is a single one overall. */
  clean?: boolean;
  /** Counts the chosen entries on the tabs. */
  showCount?: boolean;
  /** Called with each pressed entry before the selection changes, also with a disabled one. */
  onChange?: (entry: TreeNode) => void;
};

const nothing: [] = [];
const noCategory: Partial<TreeNode> = {};

export function useTreeSelection({
  data = nothing,
  defaultValue = nothing,
  followDefaultValue = true,
  type = SelectType.SINGLE,
  clean = false,
  showCount = false,
  onChange,
}: TreeSelectionProps) {
  const [started, setStarted] = useState<{ data: unknown; type: string; defaultValue: unknown }>();
  const [dataSource, setDataSource] = useState<readonly TreeNode[]>([]);
  const [allSelect, setAllSelect] = useState<readonly CategorySelection[]>([]);
  const [currentKey, setCurrentKey] = useState<string>(CheckedType.ALL_CHECKED);

  const isOutdated =
    started?.data !== data || started.type !== type || (followDefaultValue && started.defaultValue !== defaultValue);
  if (isOutdated) {
    const tree = parseInitData(data);
    const restored = parseDefaultData(defaultValue, tree, type);
    const isRestored = restored.currentKey !== CheckedType.ALL_CHECKED;
    setStarted({ data, type, defaultValue });
    setDataSource(tree);
    setAllSelect(isRestored ? restored.result : selectNothing(tree));
    if (isRestored) setCurrentKey(restored.currentKey);
  }

  const selectedOf = new Map(allSelect.map(category => [category.code, category.selectArray]));
  const tabs = dataSource.map(({ code, name, disable = false }) => {
    const counted = showCount && !disable ? selectedOf.get(code)?.filter(entry => !entry.disable) : undefined;
    return { key: code, title: name, disable, count: counted?.length ?? 0 };
  });

  function handleEntry(entry: TreeNode) {
    onChange?.(entry);
    setAllSelect(current => toggleEntry(current, entry, { type, clean }));
  }

  return {
    type,
    dataSource,
    allSelect,
    currentKey,
    /** Empty while no category is open. */
    currentSelect: dataSource.find(({ code }) => code === currentKey) ?? noCategory,
    /** The chosen entries of the category that is shown. */
    currentSelected: selectedOf.get(currentKey) ?? nothing,
    tabs,
    setDataSource,
    setAllSelect,
    setCurrentKey,
    /** Shows a category. */
    handleTabs: setCurrentKey,
    handleEntry,
    /** The result as it stands. */
    handleConfirm: () => listSelected(dataSource, allSelect, type),
    onChange,
  };
}

export type TreeSelection = ReturnType<typeof useTreeSelection>;
