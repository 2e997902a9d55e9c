import { QueryPagingList } from '@pelloq/records/paged-list';
import { Icon } from '@pelloq/ui-kit/icon';
import { Loading, useLongWait } from '@pelloq/ui-kit/loading';
import type { Group } from '@pelloq/ui-kit/multi-select-tree';
import { useHeldChanges } from '@pelloq/ui-kit/presses';
import { Palette } from '@pelloq/ui-kit/theme';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Breadcrumbs } from './Breadcrumbs';
import { ExpandIcon } from './ExpandIcon';
import { SelectTreeItem, type SelectTreeItemColors } from './SelectTreeItem';
import { type Choice, chooseMany, chooseOne, mark, type Selection, startSelection } from './selection';

export type SelectTreeHandle<Value> = {
  /** Checks or unchecks the whole level that is shown; only with `multiple`. */
  selectAll: (checked: boolean) => void;
  /** Checks or unchecks a single node without telling anybody. */
  selectOneItem: (node: Group<Value>, checked: boolean) => void;
};

export type BreadcrumbsSelectTreeProps<Value> = SelectTreeItemColors & {
  /** The level to start with. Another list in its place is shown at once. */
  data: Group<Value>[];
  inputPath: Group<Value>[];
  /** Told the path after each step, and the place of its last crumb. */
  outputPath?: (path: Group<Value>[], index: number) => void;
  textExtractor: (value: Value) => string;
  multiple?: boolean;
  /** What is checked at the start. */
  selectedItems?: Choice<Value>[];
  /** Told the pressed node, or with `multiple` the pressed nodes and their children. */
  onSelectChange?: (node: Group<Value> | Group<Value>[], checked: boolean, chosen: Choice<Value>[]) => void;
  onItemClick?: (level: Group<Value>[], node: Group<Value>, checked: boolean) => void;
  onRef?: Ref<SelectTreeHandle<Value>>;
  onlyLeafCanCheck?: boolean;
  /** Whether a row can be opened; by default one with children can. */
  checkShowRightIcon?: (node: Group<Value>) => boolean;
  /** Replaces the showing of the children: the owner answers with new `data`. */
  onRightIconPress?: (node: Group<Value>) => void;
  /** The same for a press on a crumb. */
  fetchChildren?: (value: Value) => void;
  /** Called at the end of the list. */
  loadData?: () => void;
  /** Why it brought nothing: the foot of the list offers another try. */
  loadFailure?: Error | null;
  loading?: boolean;
  /** Why the level could not be loaded; it can be tried again. */
  failure?: Error | null;
  /** Loads the level again; `fetchChildren` unless given. */
  onRetry?: () => void;
  /** An element, or the name of a `LeaseIcon`. */
  rightIcon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  pathStyle?: StyleProp<ViewStyle>;
};

/** What a selector with a service of its own leaves to its owner. */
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

/** Chooses nodes of a tree one level at a time; what is checked stays so on the way through the levels. */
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
  const [selection, setSelection] = useState<Selection<Value>>(() => startSelection(selectedItems));

  // While the next level loads, the path is ahead of the one that is shown, whose nodes can still be pressed.
  const [shown, setShown] = useState({ data, level: data, path: inputPath });
  if (data !== shown.data) setShown({ data, level: data, path });
  const { level } = shown;
  useHeldChanges(level[0]?.id);

  const isChecked = ({ id }: Group<Value>) => selection.checked.has(id) || (!multiple && selection.current === id);

  function choose(nodes: Group<Value>[], checked: boolean) {
    const next = multiple
      ? chooseMany(selection, nodes, checked, { level, topLevel: data })
      : chooseOne(selection, nodes[0], checked);
    setSelection(next);
    if (multiple) for (const node of nodes) node.selectAll(checked);
    const changed = multiple ? nodes.flatMap(node => [node, ...(node.children ?? [])]) : nodes[0];
    onSelectChange?.(changed, checked, [...next.chosen.values()]);
    onItemClick?.(level, nodes[0], checked);
  }

  function open(node: Group<Value>) {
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
      if (multiple && level.length > 0) choose(level, checked);
    },
    selectOneItem: (node, checked) => setSelection(current => mark(current, [node], checked)),
  }));

  const isLong = useLongWait(loading);
  if (loading) {
    return (
      <View style={[styles.fill, style]}>
        {isLong && <Loading type="spinner" size="large" color={colors.primaryColor} />}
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
        // Each level begins at its top.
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
              onCheckedChange={checked => choose([node], checked)}
              disabledSelect={onlyLeafCanCheck && canOpen}
              selectedChild={node.children?.filter(({ id }) => selection.checked.has(id)).length}
              showRightIcon={canOpen}
              rightIcon={rightIcon ?? <ExpandIcon color={colors.primaryColor} />}
              rightIconPress={() => open(node)}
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
