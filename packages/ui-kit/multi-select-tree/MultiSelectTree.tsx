import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Divider } from '../divider';
import { scrolling } from '../scroll-view';
import { Text } from '../text';
import { useComponentColors } from '../theme';
import { Breadcrumbs } from './Breadcrumbs';
import type { Group } from './Group';
import { markNodes } from './markNodes';
import { TreeRow } from './TreeRow';

export type MultiSelectTreeHandle = {
  /** Checks or unchecks the whole level that is shown, with all below it. */
  selectAll: (checked: boolean) => void;
};

export type MultiSelectTreeProps<Value> = {
  /** The first level; like the path and the selection to start with, read once. */
  data: Group<Value>[];
  inputPath: Group<Value>[];
  selectedItems?: Group<Value>[];
  /** Told the new path and the place of its last node. */
  outputPath?: (path: Group<Value>[], index: number) => void;
  textExtractor: (value: Value) => string;
  /** What opens a node: an element, or the name of an icon. */
  rightIcon?: ReactNode;
  /** Told the nodes that were checked or unchecked, parents first. */
  onSelectChange?: (nodes: Group<Value>[], checked: boolean) => void;
  /** Told the level that is shown and the pressed node. */
  onItemClick?: (level: Group<Value>[], node: Group<Value>, checked: boolean) => void;
  onRef?: Ref<MultiSelectTreeHandle>;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  pathStyle?: StyleProp<ViewStyle>;
};

/** Checks nodes of a tree of any depth, one level at a time. */
export function MultiSelectTree<Value>({
  data,
  inputPath,
  selectedItems = [],
  outputPath,
  textExtractor,
  rightIcon,
  onSelectChange,
  onItemClick,
  onRef,
  style,
  labelStyle,
  pathStyle,
}: MultiSelectTreeProps<Value>) {
  const colors = useComponentColors('MultiSelectTree');
  const [level, setLevel] = useState(data);
  const [path, setPath] = useState(inputPath);
  const [checkedIds, setCheckedIds] = useState<ReadonlySet<string>>(() => new Set(selectedItems.map(({ id }) => id)));

  function choose(nodes: Group<Value>[], checked: boolean) {
    for (const node of nodes) node.selectAll(checked);
    setCheckedIds(ids => markNodes(ids, nodes, checked, level));
    onSelectChange?.(
      nodes.flatMap(node => node.getCheckedItems(checked)),
      checked,
    );
    onItemClick?.(level, nodes[0], checked);
  }

  function show(newPath: Group<Value>[]) {
    const last = newPath.length - 1;
    outputPath?.(newPath, last);
    setPath(newPath);
    setLevel(newPath[last].children ?? []);
  }

  const chooseOne = (node: Group<Value>, checked: boolean) => choose([node], checked);
  const open = (node: Group<Value>) => show([...path, node]);

  useImperativeHandle(onRef, () => ({
    selectAll: checked => {
      if (level.length > 0) choose(level, checked);
    },
  }));

  return (
    <View style={[styles.fill, { backgroundColor: colors.backgroundColor }, style]}>
      <Breadcrumbs
        data={path}
        renderItem={node => textExtractor(node.value)}
        renderDivider={() => <Text style={{ fontSize: 16, color: colors.dividerSegmentColor }}>{' / '}</Text>}
        onItemPress={(_, index) => show(path.slice(0, index + 1))}
        style={pathStyle}
      />
      <Divider backgroundColor={colors.dividerPathColor} style={styles.underPath} />
      <FlatList
        {...scrolling}
        // Each level begins at its top.
        key={path.length}
        data={level}
        extraData={checkedIds}
        windowSize={7}
        keyExtractor={node => node.id}
        renderItem={({ item: node }) => (
          <TreeRow
            node={node}
            label={textExtractor(node.value)}
            checked={checkedIds.has(node.id)}
            checkedChildren={node.children?.filter(({ id }) => checkedIds.has(id)).length ?? 0}
            onChange={chooseOne}
            rightIcon={rightIcon}
            onOpen={open}
            labelStyle={labelStyle}
          />
        )}
        style={[styles.fill, { backgroundColor: colors.backgroundColor }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  underPath: { height: 4, marginHorizontal: 15, marginBottom: 8 },
});
