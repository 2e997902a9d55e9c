import { QueryPagingList } from '@pelloq/records/paged-list';
import { Icon } from '@pelloq/ui-kit/icon';
import { Loading, useDelayedSpinner } from '@pelloq/ui-kit/loading';
import type { Group } from '@pelloq/ui-kit/multi-select-tree';
import { Palette } from '@pelloq/ui-kit/theme';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Breadcrumbs } from './Breadcrumbs';
import { ExpandIcon } from './ExpandIcon';
import { SelectTreeItem, type SelectTreeItemColors } from './SelectTreeItem';
import {
  type Choice,
  createTreeSelection,
  mark,
  type Selection,
  setTreeNodesChecked,
  toggleSingleSelection,
} from './selection';

export type SelectTreeHandle<Value> = {
  /** Checks or unchecks all nodes of the visible level. Only works with `multiple`. */
  selectAll: (checked: boolean) => void;
  /** Checks or unchecks a single node without calling `onSelectChange`. */
  selectOneItem: (node: Group<Value>, checked: boolean) => void;
};

export type BreadcrumbsSelectTreeProps<Value> = SelectTreeItemColors & {
  /** Nodes to show first. If this prop changes, the tree shows the new nodes. */
  data: Group<Value>[];
  inputPath: Group<Value>[];
  /** Called with the breadcrumbs when the user opens another level, and with the index of the last one. */
  outputPath?: (path: Group<Value>[], index: number) => void;
  textExtractor: (value: Value) => string;
  multiple?: boolean;
  /** Initially checked nodes. */
  selectedItems?: Choice<Value>[];
  /**
   * Called when the user checks or unchecks a node. With `multiple`, `node` is an array of the pressed nodes and their
   * children. `chosen` contains all selected nodes.
   */
  onSelectChange?: (node: Group<Value> | Group<Value>[], checked: boolean, chosen: Choice<Value>[]) => void;
  onItemClick?: (level: Group<Value>[], node: Group<Value>, checked: boolean) => void;
  onRef?: Ref<SelectTreeHandle<Value>>;
  onlyLeafCanCheck?: boolean;
  /** Whether a node can be opened. By default, nodes with children can. */
  checkShowRightIcon?: (node: Group<Value>) => boolean;
  /**
   * Called when a node is opened. If set, the parent component has to load the node's children and pass them as `data`.
   */
  onRightIconPress?: (node: Group<Value>) => void;
  /** Called when a breadcrumb is pressed. If set, the parent component has to load that level and pass it as `data`. */
  fetchChildren?: (value: Value) => void;
  /** Called when the user scrolls to the end of the list, to load more nodes. */
  loadData?: () => void;
  /** Error of `loadData`. Shown below the list with a retry button. */
  loadFailure?: Error | null;
  loading?: boolean;
  /** Error while loading the level. Shown with a retry button. */
  failure?: Error | null;
  /** Called when the user presses the retry button. Defaults to `fetchChildren`. */
  onRetry?: () => void;
  /** Icon for opening a node: an element, or the name of a `LeaseIcon`. */
  rightIcon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  pathStyle?: StyleProp<ViewStyle>;
};

/** Props that callers can set on selection trees that load their own data. */
export type TreeSelectorProps<Value> = Partial<
  Omit<
    BreadcrumbsSelectTreeProps<Value>,
    | 'data'
    | 'loading'
    | 'failure'
    | 'onRetry'
    | 'textExtractor'
    | 'checkShowRightIcon'
    | 'onRightIconPress'
    | 'fetchChildren'
    | 'loadData'
    | 'loadFailure'
    | 'rightIcon'
  >
>;

/** Tree that shows one level at a time, with breadcrumbs for going back. Keeps the selection across levels. */
export function BreadcrumbsSelectTree<Value>({
  data,
  inputPath,
  outputPath,
  textExtractor,
  multiple = false,
  selectedItems,
  onSelectChange,
  onItemClick,
  onRef,
  onlyLeafCanCheck = false,
  checkShowRightIcon = node => Boolean(node.children?.length),
  onRightIconPress,
  fetchChildren,
  loadData,
  loadFailure = null,
  loading = true,
  failure = null,
  onRetry,
  rightIcon,
  style,
  itemStyle,
  pathStyle,
  ...colors
}: BreadcrumbsSelectTreeProps<Value>) {
  const [path, setPath] = useState(inputPath);
  const [selection, setSelection] = useState<Selection<Value>>(() => createTreeSelection(selectedItems));

  // Visible level of the tree, with its breadcrumbs. Unlike `path`, it only changes after the next level has loaded.
  // Until then, the old nodes can still be pressed.
  const [shown, setShown] = useState({ data, level: data, path: inputPath });
  if (data !== shown.data) setShown({ data, level: data, path });
  const { level } = shown;

  const isChecked = ({ id }: Group<Value>) => selection.checked.has(id) || (!multiple && selection.current === id);

  function select(nodes: Group<Value>[], checked: boolean) {
    const next = multiple
      ? setTreeNodesChecked(selection, nodes, checked, { level, topLevel: data })
      : toggleSingleSelection(selection, nodes[0], checked);
    setSelection(next);
    if (multiple) for (const node of nodes) node.selectAll(checked);
    const changed = multiple ? nodes.flatMap(node => [node, ...(node.children ?? [])]) : nodes[0];
    onSelectChange?.(changed, checked, [...next.chosen.values()]);
    onItemClick?.(level, nodes[0], checked);
  }

  function openNode(node: Group<Value>) {
    const next = [...shown.path, node];
    outputPath?.(next, shown.path.length);
    setPath(next);
    if (onRightIconPress) onRightIconPress(node);
    else setShown({ data, level: node.children ?? [], path: next });
  }

  function returnTo(crumb: Group<Value>, index: number) {
    const shortened = path.slice(0, index + 1);
    outputPath?.(shortened, index);
    setPath(shortened);
    if (fetchChildren) fetchChildren(crumb.value);
    else setShown({ data, level: crumb.children ?? data, path: shortened });
  }

  useImperativeHandle(onRef, () => ({
    selectAll: checked => {
      if (multiple && level.length > 0) select(level, checked);
    },
    selectOneItem: (node, checked) => setSelection(current => mark(current, [node], checked)),
  }));

  const showsSpinner = useDelayedSpinner(loading);
  if (loading) {
    return (
      <View style={[styles.fill, style]}>
        {showsSpinner && <Loading type="spinner" size="large" color={colors.primaryColor} />}
      </View>
    );
  }

  return (
    <View style={[styles.fill, style]}>
      <Breadcrumbs
        data={path}
        textExtractor={crumb => textExtractor(crumb.value)}
        onItemPress={returnTo}
        dividerIcon={<Icon name="icnavigation_arrow_right" size={16} color={Palette.Text.Tip} />}
        selectedColor={colors.primaryColor}
        style={pathStyle}
      />
      <QueryPagingList
        // Scrolls to the top when the level changes.
        key={level[0]?.id}
        data={level}
        called
        isRefreshError={failure}
        refresh={async () => (onRetry ? onRetry() : fetchChildren?.(path[path.length - 1].value))}
        load={async () => loadData?.()}
        isLoadError={loadFailure}
        renderMore={() => (loadFailure ? null : <View />)}
        refreshControl={undefined}
        extraData={selection}
        keyExtractor={node => node.id}
        renderItem={({ item: node }) => {
          const canOpen = checkShowRightIcon(node);
          return (
            <SelectTreeItem
              {...colors}
              title={textExtractor(node.value)}
              isChecked={isChecked(node)}
              onCheckedChange={checked => select([node], checked)}
              disabledSelect={onlyLeafCanCheck && canOpen}
              selectedChild={node.children?.filter(({ id }) => selection.checked.has(id)).length}
              showRightIcon={canOpen}
              rightIcon={rightIcon ?? <ExpandIcon color={colors.primaryColor} />}
              rightIconPress={() => openNode(node)}
              style={itemStyle}
            />
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
