import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Divider } from '../divider';
import { listScrollComponentProps } from '../scroll-view';
import { Text } from '../text';
import { useComponentColors } from '../theme';
import { Breadcrumbs } from './Breadcrumbs';
import type { Group } from './Group';
import { getNextCheckedIds } from './getNextCheckedIds';
import { TreeRow } from './TreeRow';

export type MultiSelectTreeHandle = {
  /** Checks or unchecks all nodes of the current level and their descendants. */
  selectAll: (checked: boolean) => void;
};

export type MultiSelectTreeProps<Value> = {
  /** Nodes of the first level. Changes of `data`, `inputPath` and `selectedItems` after mounting are ignored. */
  data: Group<Value>[];
  inputPath: Group<Value>[];
  selectedItems?: Group<Value>[];
  /** Called with the new path and the index of its last node. */
  outputPath?: (path: Group<Value>[], index: number) => void;
  textExtractor: (value: Value) => string;
  /** Icon name or element of the button that opens a node's children. */
  rightIcon?: ReactNode;
  /** Called with the nodes that were checked or unchecked, parents first. */
  onSelectChange?: (nodes: Group<Value>[], checked: boolean) => void;
  /** Called when a node is pressed. `checked` is its new state. */
  onItemClick?: (level: Group<Value>[], node: Group<Value>, checked: boolean) => void;
  onRef?: Ref<MultiSelectTreeHandle>;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  pathStyle?: StyleProp<ViewStyle>;
};

/** Tree with checkboxes that shows one level at a time. */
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
    setCheckedIds(ids => getNextCheckedIds(ids, nodes, checked, level));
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
        {...listScrollComponentProps}
        // Remounts the list for each level, so that it starts at the top.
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
